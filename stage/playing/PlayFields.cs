/*
 * Turns a path such as "Class.list[2].Name" into a Slot, a getter and a setter made by reflection,
 * so that a play can read or change members by text. Field finds the class and its first member
 * through MemberOf, then StepInto follows the rest step by step, each new Slot built on the value
 * of the one before. Put fits the value to the slot's type and runs the setter, while an "expect
 * field" line only calls the getter.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;
using System.Text.RegularExpressions;

namespace Lumora.Stage;

/// <summary>How a play reads and sets what a path like "Class.list[2].Name" leads to.</summary>
public sealed partial class Play
{
    /// <summary>A field, a property or an element.</summary>
    /// <param name="Set">Null when it can only be read.</param>
    sealed record Slot(Func<object?> Get, Type Type, Action<object?>? Set);

    /// <summary>Sets a field or property: "Class.member", also "Class.list[2]".</summary>
    public Play Put(string field, object? value)
    {
        var slot = Field(field);
        var set = slot.Set ?? throw new PlayFailed(field + " cannot be set");

        // A Word is read by the type of the slot; a value from C# is adapted only when it is of
        // another type, as the int 3 for a float field. Null skips both.
        if (value is Word word)
            value = Converted(word, slot.Type);
        else if (value != null && !slot.Type.IsInstanceOfType(value))
            value = Convert.ChangeType(value, slot.Type);

        return Act(() => set(value));
    }

    static Slot Field(string path)
    {
        var member = Member().Match(path);
        if (!member.Success)
            throw new PlayFailed(path + " is no field; write Class.member");

        // Group 1 names the class, group 2 its member and group 3 holds the rest: "[2]" and
        // ".Name" of "Class.list[2].Name" are two turns of the loop.
        var slot = MemberOf(null, Class(member.Groups[1].Value), member.Groups[2].Value);
        foreach (Match step in Further().Matches(member.Groups[3].Value))
            slot = StepInto(slot, step, path);

        return slot;
    }

    /// <summary>Follows one "[key]" or ".name" of a path.</summary>
    static Slot StepInto(Slot outer, Match step, string path)
    {
        var thing = outer.Get() ?? throw new PlayFailed($"{path}: nothing is there");
        if (step.Groups[4].Success)
            throw new PlayFailed($"{path} cannot be read at {step.Value}");

        var inner = step.Groups[3].Success
            ? MemberOf(thing, thing.GetType(), step.Groups[3].Value)
            : ElementOf(thing, step.Value[1..^1].Trim('"'));

        // A change to a struct, or to a list that a property makes anew each time, counts only when it is put back.
        var isCopy = thing is ValueType or ICollection && !ReferenceEquals(thing, outer.Get());
        if (!isCopy)
            return inner;
        // Without a setter on the outer side the change would stay in the copy and be lost, so the
        // slot becomes read-only.
        if (inner.Set == null || outer.Set == null)
            return inner with { Set = null };

        // The joined setters run in order: the first changes the boxed copy, the second hands that
        // same box to the outer slot. As outer.Set may itself be such a pair, a change climbs
        // through nested structs.
        return inner with
        {
            Set = inner.Set + (_ => outer.Set(thing)),
        };
    }

    /// <summary>Without an owner it is a static member, or one of the shown component.</summary>
    static Slot MemberOf(object? owner, Type type, string name)
    {
        switch (Find(type, name))
        {
            case FieldInfo field:
                if (!field.IsStatic)
                    owner ??= Shown(type);

                // Constants and static readonly fields get no setter; a readonly field of an
                // instance keeps one, as reflection can still write it.
                var isFixed = field.IsLiteral || field is { IsStatic: true, IsInitOnly: true };
                return new(
                    () => field.GetValue(owner),
                    field.FieldType,
                    isFixed ? null : value => field.SetValue(owner, value)
                );
            case PropertyInfo property:
                if (!(property.GetMethod ?? property.SetMethod)!.IsStatic)
                    owner ??= Shown(type);

                return PropertyOf(owner, property, index: null);
            default:
                throw new PlayFailed($"{type.Name} has no field {name}");
        }
    }

    static Slot PropertyOf(object? owner, PropertyInfo property, object?[]? index) =>
        new(
            () => property.GetValue(owner, index),
            property.PropertyType,
            property.CanWrite ? value => property.SetValue(owner, value, index) : null
        );

    /// <summary>
    /// An element of a list, a dictionary or anything with an indexer. What is not there reads as none.
    /// </summary>
    static Slot ElementOf(object thing, string key)
    {
        var indexer = IndexerOf(thing.GetType(), key);
        // When array and indexer tell no more than object, the type of the value now held counts,
        // so 3 put over a float becomes a float.
        var type = thing.GetType().GetElementType() ?? indexer?.PropertyType ?? typeof(object);
        if (type == typeof(object))
            type = At(thing, key)?.GetType() ?? type;

        object? Index() =>
            indexer == null ? key : Converted(new(key, Quoted: true), indexer.GetIndexParameters()[0].ParameterType);

        Action<object?>? set = null;
        // Parsing as uint turns away negative places: in a list of 3, [2] can be set, while [3]
        // and [-1] get no setter. A dictionary also takes a key it does not have yet.
        if (thing is IList { IsReadOnly: false } list && uint.TryParse(key, out var place) && place < list.Count)
            set = value => list[(int)place] = value;
        else if (thing is IDictionary { IsReadOnly: false } map)
            set = value => map[Index()!] = value;
        else if (thing is not (IList or IDictionary) && indexer != null)
            return PropertyOf(thing, indexer, [Index()]);

        return new(() => At(thing, key), type, set);
    }

    /// <summary>The indexer that takes a key like this one.</summary>
    static PropertyInfo? IndexerOf(Type type, string key)
    {
        // An enum key must be the exact name of a value; a string indexer takes any key, an int
        // one only what parses, such as "2".
        bool Takes(Type index)
        {
            if (index.IsEnum)
                return Enum.IsDefined(index, key);

            return index == typeof(string) || index == typeof(int) && int.TryParse(key, out _);
        }

        return type.GetProperties()
            .FirstOrDefault(property => property.GetIndexParameters() is [var index] && Takes(index.ParameterType));
    }

    static object? At(object? held, string key)
    {
        if (held is IList list)
            return uint.TryParse(key, out var place) && place < list.Count ? list[(int)place] : null;
        if (held is not IDictionary map)
            return null;

        // Keys are compared by their text, so "7" finds the int 7; the value is then looked up
        // with the key's own object.
        var found = map
            .Keys.Cast<object>()
            .FirstOrDefault(own => Convert.ToString(own, CultureInfo.InvariantCulture) == key);
        return found == null ? null : map[found];
    }

    static object? Converted(Word word, Type type)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (word.Is("none"))
            return null;

        try
        {
            if (type == typeof(bool))
                return Truth(word) ?? throw new FormatException();
            if (type.IsEnum)
                return Enum.Parse(type, word.Text);
            if (type == typeof(string) || type == typeof(object) && !word.IsNumber)
                return word.Text;
            // 12 goes in as int, 12.5 as float. The cast to object keeps the int, which the
            // conditional would otherwise widen to float.
            if (type == typeof(object))
                return word.IsWhole ? (object)(int)word.Number : (float)word.Number;
            if (type.IsClass && type.GetMethod("Parse", [typeof(string)]) is { IsStatic: true } parse)
                return parse.Invoke(null, [word.Text]) ?? throw new FormatException();

            return Convert.ChangeType(word.IsNumber ? word.Digits : word.Text, type, CultureInfo.InvariantCulture);
        }
        catch (Exception e)
            when (e is FormatException or OverflowException or ArgumentException or InvalidCastException)
        {
            throw new PlayFailed($"{word} does not fit a field of {type.Name}");
        }
    }
}
