/*
 * Builds the routes to the supplies and week card windows by extending routes that already exist.
 * Each entry names a topic, the host window in it and the key to press there. Supplies and
 * WeekCard only fix the layout, and Guest finds the host's route and appends the keys. A host is
 * found by its layout, or by layout and page joined with a dot, so renaming a page elsewhere
 * breaks the entry here.
 */
namespace EmberWilds.Rehearsal;

// The ways to supplies and week cards, one from each window that has a button for them
public static partial class Ways
{
    private static Way[] GuestsFromOffers =>
        [
            Supplies(Shelter, "shelter_card.idle", "btn_for_type_1"),
            Supplies(Works, "science.ready", "btn_for_type_2"),
            Supplies(Shelter, "shelter_card.idle", "btn_for_type_3"),
            Supplies(Quests, "dispatch.offer", "btn_for_type_4"),
            Supplies(Works, "machine.drill", "btn_for_type_5"),
            Supplies(KitWindows, "kit_level_up.empty", "btn_for_type_6"),
            Supplies(MechWindows, "mech_break.offer", "btn_for_type_7"),
            Supplies(MechWindows, "mech_level_up.empty", "btn_for_type_7_2"),
            Supplies(ToolWindows, "tool_level_up.empty", "btn_for_type_8"),
            Supplies(PetCentre, "pet_level", "btn_for_type_9"),
            Supplies(MechWindows, "wing_break.offer", "btn_for_type_10"),
            Supplies(MechWindows, "wing_level_up.empty", "btn_for_type_10_2"),
            Supplies(PetCentre, "pet_break.advance", "btn_for_type_11"),
            Supplies(GearWindows, "gear_break.advance", "btn_for_type_12"),
            Supplies(FollowerWindows, "follower_break", "btn_for_type_13"),
            WeekCard(SocketWindows, "stone_merge.empty", "stone_week_btn"),
            WeekCard(PetLoadout, "pets", "pet_week_btn"),
            WeekCard(PetLoadout, "pets", "pet_week_btn", "tab_3"),
            WeekCard(SocketWindows, "gem_merge.empty", "rock_week_btn"),
            WeekCard(CoreWindows, "cores.player", "core_week_btn"),
            WeekCard(PetCentre, "pet_break.advance", "pet_break_btn"),
            WeekCard(MechWindows, "mech_level_up.empty", "jijia_week_btn"),
            WeekCard(MechWindows, "wing_level_up.empty", "wing_week_btn"),
        ];

    private static Way Supplies(Way[] topic, string host, string key) => Guest("supplies", topic, host, key);

    /// <summary>
    /// Takes several keys, since one card lies behind a tab: "pet_week_btn" and then "tab_3".
    /// </summary>
    private static Way WeekCard(Way[] topic, string host, params string[] keys) =>
        Guest("week_cards", topic, host, keys);

    /// <summary>
    /// The last key becomes the page, so at least one key is needed. For "pets" with "pet_week_btn"
    /// and "tab_3" the page is "tab_3", which keeps it apart from the route that stops at
    /// "pet_week_btn".
    /// </summary>
    private static Way Guest(string layout, Way[] topic, string host, params string[] keys)
    {
        // Throws if no route has this name. If several have it, the first one is taken.
        var way = topic.First(way => way.Name == host);
        // The copy keeps what isn't set here, such as the host's Needs and Day. CloseKey is
        // emptied because the host's key belongs to the host's window.
        return way with
        {
            Layout = layout,
            Page = keys[^1],
            Steps = [.. way.Steps, .. keys.Select(key => (Step)key)],
            CloseKey = null,
            Account = Account.Late,
        };
    }
}
