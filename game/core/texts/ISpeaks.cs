namespace Lumora;

/// <summary>
/// Puts texts together in code. Labels with a table row follow the language by themselves; whoever joins rows with
/// names and numbers writes them anew here when the player chooses another one.
/// </summary>
public interface ISpeaks
{
    void change_lang();
}
