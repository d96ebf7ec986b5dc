/*
 * Turns the player's state into a dictionary of text columns, which OtherProfile reads on the
 * other side. Columns takes some texts from SaveUtil as they were saved and builds others from the
 * live player and account, so the two agree only when the save is fresh. Slot columns refer to
 * items by key, and the item lists carry the records from which the reader rebuilds them. The
 * small helpers below fix the separators, and OtherProfile has to split by the same ones.
 */
using System.Globalization;

namespace EmberWilds;

/// <summary>What other players can see of this player: columns of text that their games read back.</summary>
/// <remarks>Most lists of slots are copied from the save, so the caller has to save them first.</remarks>
public sealed class PublicProfile(PlayerObj player, SysObj account)
{
    /// <summary>
    /// The names of the columns. "item_about_list" is sent without a value: the game that reads a profile makes it by
    /// joining the three numbered lists.
    /// </summary>
    public const string Keys =
        "base_info|equip_list|weapon_list|item_about_list_1|item_about_list_2|item_about_list_3|item_about_list|prop_info|pet_info|follower_info"
        + "|follower_info_2|bodyTool_info|skin_info|s_s_info|player_skin|kit_info|ji_jia_list|wing_info|eq_break_info|show_pet_info|core_info";

    /// <summary>
    /// A new column needs an entry here and its name in Keys. Values in a Row have no names, so the
    /// reader knows them by position alone: add at the end and don't reorder. OtherProfile drops a
    /// column longer than 1,000 characters, or 300,000 for the item list.
    /// </summary>
    public Dictionary<string, string> Columns() =>
        new()
        {
            ["keys"] = Keys,
            ["base_info"] = Row(
                player.playerName,
                account.ShelterLevel,
                player.curLevel,
                Registry.TotalAchievements * AchieveListObj.PointsOfLevel,
                $"{player.Reached.Difficulty},{player.Reached.Chapter}",
                player.Research.CountLevelsReached(),
                account.HeadquartersFloorsPassed,
                player.NextAbyssFloor,
                account.Survivors,
                player.TotalExperience,
                account.NextMineFloor,
                player.NextNightmareAbyssFloor,
                account.NextNightmareMineFloor,
                account.BestArcheryFloor,
                account.LumberMachineLevel,
                account.DrillLevel,
                Registry.ZoneId
            ),
            ["pet_info"] = string.Join('#', player.Pets.InSlots.Select(Pet)),
            ["player_skin"] = Row(player.ChosenSkin),
            ["eq_break_info"] = SaveUtil.loadEqBreakAbout(),
            ["follower_info"] = Follower(Registry.Follower),
            ["follower_info_2"] = Follower(Registry.SecondFollower),
            ["bodyTool_info"] = OrNull(SaveUtil.loadBodyToolList()),
            ["kit_info"] = OrNull(SaveUtil.loadCurKit()),
            ["skin_info"] = string.Join(
                ',',
                Enumerable.Range(1, SkinService.Groups).Select(account.Skins.WornSkin)
            ),
            ["s_s_info"] = Registry.SpecialSurvivorNames,
            ["equip_list"] = SaveUtil.loadEquipList(),
            ["ji_jia_list"] = SaveUtil.LoadMech(),
            ["weapon_list"] = SaveUtil.loadWeaponList(),
            ["core_info"] = string.Concat(
                player.Cores.Fitted.OfType<CollectObj>().Select(core => $"{core.Key}_{core.StarsOfCore},")
            ),
            ["wing_info"] = OrNull(SaveUtil.loadWingList()),
            ["item_about_list_1"] = Items(
                WithStones(player.Pets.InSlots)
                    .Concat(player.Kits.Fitted)
                    .Concat(player.BodyTools.Fitted)
                    .Concat(WithStones(player.UsualWeapons.Slots.Select(w => w?.Item)))
                    .Concat(WithStones(player.Wings.WingArr))
            ),
            ["show_pet_info"] = string.Concat(
                player.Bag.Items.Where(i => i.IsPetOnShow).Select(i => i.Key + ",")
            ),
            ["item_about_list_2"] = Items(WithStones(player.UsualGear.Slots.Select(e => e?.Item))),
            ["item_about_list_3"] = Items(WithStones(player.Mech.Parts.Select(part => part?.Item))),
            ["prop_info"] = Row(
                player.curLevel,
                player.LastingAttack,
                player.LastingDefence,
                player.LastingHealth,
                player.DodgeRate,
                player.HitRate,
                player.curCrticalRate,
                player.curCrticalDamageRate,
                player.AnnouncedPower
            ),
        };

    /// <summary>
    /// An empty slot still yields a text, so the slots joined by "#" keep their positions.
    /// </summary>
    private string Pet(CollectObj? pet)
    {
        if (pet == null)
            return Noted.Null;
        // A pet without growth data gets zeros, so there are five fields either way: a pet of
        // level 5 ends in "*5*0*0".
        var growth = player.Pets.getPetBreakByItem(pet);
        return $"{pet.Key}*{pet.OwnKey}*{player.Pets.getPetLvByItem(pet)}*{growth?.curLevel ?? 0}*{growth?.curExp ?? 0}";
    }

    /// <summary>Describes a follower. Between his name and his power is a 0 that nobody reads.</summary>
    private static string Follower(FollowerFightObj? follower) =>
        follower == null
            ? Noted.Null
            : $"{follower.Who}*0*{follower.basePower}*{follower.SlotBreaks.curLevel}";

    /// <summary>
    /// Makes three entries of each slot: the item and its two stones, so that the stones' records
    /// travel too. An empty slot gives three nulls, which Items drops: two items with one stone
    /// between them make six entries but three records.
    /// </summary>
    private static IEnumerable<CollectObj?> WithStones(IEnumerable<CollectObj?> items) =>
        items.SelectMany(item => new[] { item, item?.FirstStone, item?.SecondStone });

    /// <summary>
    /// Each record is closed by "|" and the list by "end", so two records give "r1|r2|end" and no
    /// items give "end", never an empty text. OtherProfile splits at "|", so that sign has to stay
    /// the border between records.
    /// </summary>
    private static string Items(IEnumerable<CollectObj?> items) =>
        string.Concat(items.OfType<CollectObj>().Select(item => SaveUtil.RecordOf(item) + "|")) + "end";

    /// <summary>
    /// Replaces an empty save by the mark for nothing; OtherProfile turns that mark back into "",
    /// so its reader sees no difference.
    /// </summary>
    private static string OrNull(string saved) => saved.Length == 0 ? Noted.Null : saved;

    /// <summary>
    /// The invariant culture keeps the decimal point the same on every device: 12 and 0.5 give
    /// "12|0.5", where some languages would write "0,5". A null value becomes an empty text and
    /// keeps its place.
    /// </summary>
    private static string Row(params object[] values) =>
        string.Join('|', values.Select(value => Convert.ToString(value, CultureInfo.InvariantCulture)));
}
