namespace Lumora;

/// <summary>Opens over a place and looks outside. It shows the weather when it comes, and follows it from then on.</summary>
public interface IHasWeather
{
    Node Node { get; }
}
