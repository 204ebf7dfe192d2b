namespace Lumora;

/// <summary>One of the two on the masked singers' stage.</summary>
public class MaskedSinger : Component
{
    Node masked,
        unmasked,
        light,
        name_t;

    /// <summary>Null when the store names nobody; the mask sings all the same.</summary>
    public Character? Who { get; private set; }

    public bool Sings => light.Active;

    /// <summary>Under the costume of that number.</summary>
    public void Enter(Character? who, int costume)
    {
        Who = who;
        masked.Person.Who = $"masked/{costume}";
    }

    public void Sing() => Act("train/sing", isLit: true);

    public void Listen() => Act("nod", isLit: false);

    public void Await() => Act("still/shy", isLit: true);

    void Act(string motion, bool isLit)
    {
        masked.Animation = motion;
        light.Active = isLit;
    }

    public void Unmask()
    {
        if (Who == null)
            return;

        masked.Active = false;
        unmasked.Active = true;
        Wardrobe.Dress(unmasked, Who);
        name_t.Text = Who.Name;
        Movement.Jump(name_t);
        Effects.Burst("stars", light);
    }
}
