namespace Lumora;

/// <summary>A quest in the window: what it asks, how far it has come, and the button that claims its gems.</summary>
public class QuestRow : Component
{
    public const int DoneRow = 520;

    Node task;
    Node? bar;
    Node? count;
    Node claim;
    Node claim_word;
    Node claim_icon;
    Node reward;

    /// <summary>The card lights up and its button can be pressed.</summary>
    public bool IsReady
    {
        set
        {
            Node.On = value;
            claim.CanTap = value;
        }
    }

    public void Show(string words, string progress = "", float share = 0)
    {
        task.Text = words;
        count?.Text = progress;
        bar?.Fill = Math.Clamp(share, 0, 1);
    }

    public void ShowReward(int gems, bool isDone)
    {
        claim_word.Active = !isDone;
        claim_icon.Sprite = isDone ? "ui/tick" : "icon_12";
        reward.Text = isDone ? text_controll.data[DoneRow] : $"{gems:n0}";
        bar?.Tint = Styles.Colour(isDone ? "dimmed" : "white");
    }

    public void Pay(int gems)
    {
        Effects.Burst("sparkles", claim);
        Money_controll.GiveGems(gems, claim);
    }
}
