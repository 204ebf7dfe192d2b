namespace Lumora;

/// <summary>The page on which the pet is chosen.</summary>
public class Interior_pet : Component
{
    /// <summary>Another pet has been chosen: the wait for its gift begins anew.</summary>
    public static bool ChangePet;

    Node pets;

    protected override void Shown() => SetText();

    /// <summary>Shows how near each pet is.</summary>
    public void SetText()
    {
        foreach (var (place, goal) in PetGoal.All.Index())
        {
            var card = pets.Children.ElementAtOrDefault(place) ?? Templates.Place("Prefab/HOME/pet", pets);
            card.Get<PetCard>()!.Show(goal);
        }
    }

    public void Choose(int kind)
    {
        PET.IsOwned = true;
        PET.PET_N = kind;
        ChangePet = true;
        setIdolsinOffice.OnView?.Refill();

        SetText();
        Node.Above<Interior>()?.btn_ApplyInterior();
    }
}
