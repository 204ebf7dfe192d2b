namespace Lumora;

/// <summary>Shows in the shop what the levels of the house have brought. It goes by itself, or with a tap.</summary>
public class NewHouse : Component
{
    const float Seconds = 6;

    HousePreview preview;

    protected override void FirstFrame()
    {
        audio_controll.levelup();
        preview.ShowStored();
        preview.LookAtTheHouse();
        After(Seconds, Close);
    }

    public void Close() => Node.Remove();
}
