namespace Lumora;

/// <summary>A pet, what it brings, and how near the agency is to having it.</summary>
public class PetCard : Component
{
    int _kind;

    Node animal,
        goal_t,
        progress,
        gift_icon,
        gift_t,
        choose_btn,
        in_use,
        locked;

    public void Show(PetGoal goal)
    {
        _kind = goal.Kind;
        Node.Name = "Pet_" + _kind;
        animal.Animation = "PET_ANIM/PET_U_" + _kind;
        goal_t.Row = goal.Row;
        progress.Text = $"{goal.Progress}/{goal.Needed}";
        progress.Fill = Math.Clamp((float)goal.Progress / goal.Needed, 0, 1);

        var gift = PET.GiftOf(_kind);
        gift_icon.Sprite = gift.Icon;
        gift_t.Text = gift.Label;

        Node.On = PET.IsOwned && PET.PET_N == _kind;
        in_use.Active = Node.On;
        choose_btn.Active = !Node.On && goal.IsReached;
        locked.Active = !Node.On && !goal.IsReached;
    }

    public void Choose()
    {
        audio_controll.btn_1();
        Node.Above<Interior_pet>()?.Choose(_kind);
    }
}
