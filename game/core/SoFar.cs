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

        /// <summary>"25%", where what is counted together has no common name.</summary>
        public void ShowShareSoFar(long reached, long needed)
        {
            bar.ShowSoFar(reached, needed);
            bar.Text = $"{100 * reached / needed}%";
        }
    }
}
