namespace Lumora;

/// <summary>A key that every group slot has. All of them are declared in <see cref="GroupKeys"/>.</summary>
/// <param name="Before">What stands before the slot's number.</param>
/// <param name="After">What stands behind it.</param>
public abstract record GroupKey(string Before, string After)
{
    /// <summary>Its name in the store.</summary>
    public string Of(int slot) => Before + slot + After;

    /// <summary>Gives a new group its first value, if the key has one.</summary>
    public abstract void Found(int slot);

    public abstract void Move(int from, int to);

    /// <summary>Makes it what a slot without a group has.</summary>
    public abstract void Clear(int slot);
}

/// <summary>A key of a group slot that holds a whole number, a float or a text.</summary>
/// <param name="Missing">What it reads as while the store does not have it.</param>
public sealed record GroupKey<T>(string Before, T Missing, string After = "") : GroupKey(Before, After)
    where T : notnull
{
    /// <summary>What a slot has after its group has gone.</summary>
    public T Empty { get; init; } = Missing;

    /// <summary>What founding writes; null when it leaves the key alone.</summary>
    public object? AtFounding { get; init; }

    public T Read(int slot)
    {
        object value = Missing switch
        {
            int missing => Store.Int(Of(slot), missing),
            float missing => Store.Float(Of(slot), missing),
            _ => Store.Text(Of(slot), (string)(object)Missing),
        };
        return (T)value;
    }

    public void Write(int slot, T value)
    {
        switch (value)
        {
            case int whole:
                Store.Set(Of(slot), whole);
                break;
            case float number:
                Store.Set(Of(slot), number);
                break;
            default:
                Store.Set(Of(slot), (string)(object)value);
                break;
        }
    }

    public override void Found(int slot)
    {
        if (AtFounding is T first)
            Write(slot, first);
    }

    public override void Move(int from, int to) => Write(to, Read(from));

    public override void Clear(int slot) => Write(slot, Empty);
}
