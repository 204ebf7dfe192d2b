namespace Lumora;

/// <summary>How far the player has come towards what opens something.</summary>
public static class SoFar
{
    extension(Node bar)
    {
        /// <summary>"2/20" on the kit's part "progress".</summary>
        public void ShowSoFar(long reached, long needed)
        {
            bar.Text = $"{reached:n0}/{needed:n0}";
            bar.Fill = Math.Clamp((float)reached / needed, 0, 1);
        }
    }
}
