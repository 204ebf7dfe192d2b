namespace Lumora;

/// <summary>An idol leaves its group and is a trainee again: at a release, and when the group disbands.</summary>
public static class Leaving
{
    /// <summary>The group goes on without this member.</summary>
    public static void LeaveGroup(Character member, Group group)
    {
        if (group.Center == member)
            group.Center = null;

        group.Members = [.. group.Members.Where(other => other != member)];
        group.FreeBedOf(member);
        group.ForgetOffer();
    }

    /// <summary>It is the last of the trainees from now on, without its roles and the agency's clothes.</summary>
    public static void BecomeTrainee(Character member)
    {
        GiveUpRoles(member);
        TakeOFFClothes(member);
        Roster.Add(member);
    }

    public static void GiveUpRoles(Character member)
    {
        member.Position = 0;
        for (var place = 0; place < Roles.MostTraits; place++)
            member.SetTrait(place, 0);
    }

    /// <summary>The hair stays as it is.</summary>
    static void TakeOFFClothes(Character member)
    {
        member.KeepGainedStyle();
        GiveBack(member.Worn(Catalogue.Clo), pictureLeft: member.BaseClothes);
        GiveBack(member.Worn(Catalogue.SpHair), pictureLeft: "");
        GiveBack(member.Worn(Catalogue.SpClo), pictureLeft: "");
    }

    /// <summary>The style that a thing gave goes with it. A special thing gave it only while it was seen.</summary>
    static void GiveBack(Worn worn, string pictureLeft)
    {
        var counted = !worn.Kind.IsSpecial || worn.Picture != "";
        if (counted && worn.Item is { } item)
        {
            foreach (var concept in Stat.Concepts)
                worn.Wearer[concept] -= item[concept];
        }

        worn.Item = null;
        worn.BoughtPicture = "";
        worn.Picture = pictureLeft;
    }
}
