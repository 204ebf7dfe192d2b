namespace Lumora;

public partial class produce_VocalT() : TeacherCard(Craft.Vocal)
{
    public void SelectVocalT() => Tapped(RealSelectVocalT);

    public void RealSelectVocalT() => Toggle();
}

public partial class produce_DanceT() : TeacherCard(Craft.Dance)
{
    public void SelectDanceT() => Tapped(RealSeleceDance_T);

    public void RealSeleceDance_T() => Toggle();
}

public partial class produce_LyricT() : TeacherCard(Craft.Lyrics)
{
    public void SelectLyricT() => Tapped(RealSelectLyricT);

    public void RealSelectLyricT() => Toggle();
}

public partial class produce_CompT() : TeacherCard(Craft.Composing)
{
    public void SelectCompT() => Tapped(RealSelectCompT);

    public void RealSelectCompT() => Toggle();
}
