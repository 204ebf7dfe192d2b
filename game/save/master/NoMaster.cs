namespace Lumora;

/// <summary>Says that the game has to be installed again.</summary>
public class NoMaster : Component
{
    void Quit() => Device.Now.Quit();
}
