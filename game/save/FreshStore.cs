/*
 * Resets the store to the start of a new game by writing fixed values over known keys. Write
 * clears the company's history, goes through three key lists (whole ones, whole zeros, float
 * zeros) and ends with ForgetCollections, which clears the progress of quests and the characters
 * collected for them. Boosts stands apart: Write does not go through it.
 */
namespace Lumora;

/// <summary>What the store holds after the player has asked for a new game.</summary>
static class FreshStore
{
    /// <summary>These were bought, and outlive a game.</summary>
    public static readonly string[] Boosts =
    [
        Boost.Exp.Key,
        Boost.Profit.Key,
        Boost.Speed.Key,
        Boost.Auto.Key,
        Boost.Bodyguard.Key,
        Boost.NoBanner.Key,
    ];

    static readonly string[] s_ones = ["produ_static_int", "mask_static_int", "bpp_static_int", "pdu_N"];
    /// <summary>
    /// Kept apart from s_zeros because a stored value has a type: the save file writes ints and
    /// floats as different entries.
    /// </summary>
    static readonly string[] s_floatZeros = ["Heart_Pro_Am", "Heart_Mask_Am", "Heart_Fashion_Am"];

    // csharpier-ignore
    static readonly string[] s_zeros =
    [
        "Tutorial_N", "Group_N_limit", "ProducingNow", "audition_1", "audition_2", "apple_int",

        // badges
        "S_InvenNotice", "InvenNotice_m", "InvenNotice_f", "Quest_Rq",

        // the shows
        "Kmask_end", "Writer_Pro_L", "Writer_Mask_L", "Writer_Fashion_L",
        "Produ_Reward_0", "Produ_Reward_1", "Produ_Reward_2",
        "Mask_Reward_0", "Mask_Reward_1", "Mask_Reward_2",
        "Fashion_Reward_0", "Fashion_Reward_1", "Fashion_Reward_2",

        // what is had only once
        "art_light_stick_on", "Tiara_i", "angelband_i", "newyear2019", "HaveExperience", "AndroidHat",
        "used_item_set_old",
    ];

    public static void Write()
    {
        Company.History = Company.NoHistory;
        foreach (var key in s_ones)
            Store.Set(key, 1);

        foreach (var key in s_zeros)
            Store.Set(key, 0);

        foreach (var key in s_floatZeros)
            Store.Set(key, 0f);

        ForgetCollections();
    }

    static void ForgetCollections()
    {
        // Index counts the quests from 0, so the first one resets Complete_0_i.
        foreach (var (number, ids) in xmlcont.Quests.Index())
        {
            Store.Set($"Complete_{number}_i", 0);
            foreach (var id in ids)
                new Character(id).IsCollected = false;
        }
    }
}
