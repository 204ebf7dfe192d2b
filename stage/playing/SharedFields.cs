using System.Collections.Concurrent;
using System.Reflection;
using System.Text;

namespace Lumora.Stage;

/// <summary>
/// Marks a static field, or all those of a class, that only spares work (texts read once, pictures drawn once) and is
/// no state of the game.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property | AttributeTargets.Class)]
public sealed class CacheAttribute : Attribute;

/// <summary>
/// The game shares much of its state in static fields. In a process that plays more than one game (tests, plays) their
/// first values are noted at the start, with the contents of lists and other objects below them, and put back for the
/// next game.
/// </summary>
public static class SharedFields
{
    const BindingFlags Static =
        BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly HashSet<Assembly> s_assemblies = [];
    static readonly List<(FieldInfo Field, object? First)> s_fields = [];

    /// <summary>Every object that can change below a field, with a copy of how it was.</summary>
    static readonly List<(object Thing, object First, FieldInfo[]? Parts)> s_things = [];
    static readonly HashSet<object> s_seen = new(ReferenceEqualityComparer.Instance);
    static readonly ConcurrentDictionary<Type, FieldInfo[]> s_parts = [];
    static readonly Dictionary<Type, bool> s_leads = [];
    static readonly Func<object, object> s_copy = typeof(object)
        .GetMethod("MemberwiseClone", BindingFlags.Instance | BindingFlags.NonPublic)!
        .CreateDelegate<Func<object, object>>();

    /// <summary>Notes the first values of an assembly's classes; once, before any of them runs.</summary>
    public static void Note(Assembly assembly)
    {
        if (!s_assemblies.Add(assembly))
            return;
        var first = s_fields.Count;
        foreach (var type in assembly.GetTypes())
        {
            if (type.ContainsGenericParameters || Made(type) || Cached(type))
                continue;
            foreach (var f in type.GetFields(Static))
                if (!f.IsLiteral && !Cached(f))
                    s_fields.Add((f, f.GetValue(null)));
        }
        // only now: what one class starts with may still be changed while the next one is set up
        for (var i = first; i < s_fields.Count; i++)
        {
            var f = s_fields[i].Field;
            s_fields[i] = (f, f.GetValue(null));
            Walk(s_fields[i].First);
        }
        s_seen.Clear();
    }

    /// <summary>Makes all shared fields as they were when the process began.</summary>
    public static void Reset()
    {
        foreach (var (field, first) in s_fields)
            if (!field.IsInitOnly)
                field.SetValue(null, first);
        foreach (var (thing, first, parts) in s_things)
            Restore(thing, first, parts);
    }

    /// <summary>Without parts it is an array.</summary>
    static void Restore(object thing, object first, FieldInfo[]? parts)
    {
        if (parts == null)
        {
            Array.Copy((Array)first, (Array)thing, ((Array)first).Length);
            return;
        }

        foreach (var part in parts)
        {
            if (!part.IsInitOnly)
                part.SetValue(thing, part.GetValue(first));
        }
    }

    // ---------------------------------------------------------------- what can change

    /// <summary>Written by the compiler: kept delegates and the like.</summary>
    static bool Made(Type t) => t.Name.Contains('<') || t.DeclaringType is { } outer && Made(outer);

    /// <summary>The field of a property has the name of it in angle brackets.</summary>
    static bool Cached(MemberInfo m)
    {
        if (m.IsDefined(typeof(CacheAttribute)))
            return true;
        return m is FieldInfo f
            && f.Name.StartsWith('<')
            && f.DeclaringType!.GetProperty(f.Name[1..f.Name.IndexOf('>')], Static)?.IsDefined(typeof(CacheAttribute))
                == true;
    }

    /// <summary>
    /// Objects whose insides belong to the game's state: arrays, collections, and the game's own classes.
    /// </summary>
    static bool Inside(Type t) =>
        t.IsArray
        || t == typeof(StringBuilder)
        || s_assemblies.Contains(t.Assembly)
        || t.Namespace is "System.Collections" or "System.Collections.Generic" or "System.Collections.Concurrent"
            && !t.Name.Contains("Comparer");

    static FieldInfo[] Parts(Type type) =>
        s_parts.GetOrAdd(
            type,
            static type =>
            {
                const BindingFlags own =
                    BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
                var all = new List<FieldInfo>();
                for (var t = type; t != null && t != typeof(object); t = t.BaseType)
                    all.AddRange(t.GetFields(own));
                return [.. all];
            }
        );

    /// <summary>Whether a value of this type can hold, or be, something that changes.</summary>
    static bool Leads(Type t)
    {
        if (t.IsPrimitive || t.IsEnum || t.IsPointer || t == typeof(string) || t == typeof(decimal))
            return false;
        if (typeof(Delegate).IsAssignableFrom(t) || typeof(MemberInfo).IsAssignableFrom(t))
            return false;
        if (s_leads.TryGetValue(t, out var known))
            return known;
        s_leads[t] = false; // a type that leads to itself only
        return s_leads[t] = t.IsValueType
            ? Parts(t).Any(p => Leads(p.FieldType))
            : !t.IsSealed || t.IsArray || Inside(t) && Parts(t).Any(p => !p.IsInitOnly || Leads(p.FieldType));
    }

    static void Walk(object? start)
    {
        var open = new Stack<object?>([start]);
        while (open.TryPop(out var thing))
        {
            if (thing == null)
                continue;

            foreach (var inner in Watch(thing))
                open.Push(inner);
        }
    }

    /// <summary>Notes how a thing is now, if it can change. Gives what lies in it and may change too.</summary>
    static IEnumerable<object?> Watch(object thing)
    {
        var type = thing.GetType();
        if (type.IsValueType)
            return Contents(thing);
        if (!Inside(type) || thing is Node or Component || !Leads(type) || !s_seen.Add(thing))
            return [];

        if (thing is Array array)
        {
            if (array.Length > 0)
                s_things.Add((array, array.Clone(), null));

            return Leads(type.GetElementType()!) ? array.Cast<object?>() : [];
        }

        var parts = Parts(type);
        if (parts.Any(part => !part.IsInitOnly))
            s_things.Add((thing, s_copy(thing), parts));

        return Contents(thing);
    }

    static IEnumerable<object?> Contents(object thing) =>
        Parts(thing.GetType()).Where(part => Leads(part.FieldType)).Select(part => part.GetValue(thing));
}
