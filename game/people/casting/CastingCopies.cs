namespace Lumora;

/// <summary>
/// The tutorial lays a copy of the casting button over its grey veil; a tap goes through it to the button itself.
/// </summary>
public class Casting_btn : Component
{
    protected override void FirstFrame() => text_controll.CustomProcess();
}

/// <summary>The same for the first way to find trainees.</summary>
public class CASTING_internetbtn : Component
{
    Node price_text;

    protected override void FirstFrame()
    {
        text_controll.CustomProcess();
        price_text.Text = casting_controll.PriceInWords(CastingMethod.Internet);
    }
}
