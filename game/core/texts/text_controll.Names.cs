namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class text_controll
{
    public static readonly TextTable data_produname = new("langua_Produ_name");
}
