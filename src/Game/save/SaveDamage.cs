namespace EmberWilds;

/// <summary>
/// What a damaged file has cost the current slot. Until the player has chosen how he goes on, nothing of it goes
/// to the server, where it would take the place of a good copy.
/// </summary>
public static class SaveDamage
{
    private const string Rest = "其它记录";

    /// <summary>What a record is about, by a part of its key; the first that fits.</summary>
    private static readonly (string Key, string About)[] Topics =
    [
        ("p_c_itemList", "背包"),
        ("Player_Level", "等级"),
        ("Player_cur_exp", "等级"),
        ("Player_Name", "名字"),
        ("area_id", "冒险进度"),
        ("chapter", "冒险进度"),
        ("talent", "天赋"),
        ("follower", "追随者"),
        ("cur_pet", "宠物"),
        ("cur_equip", "装备"),
        ("cur_weapon", "装备"),
        ("mail", "邮件"),
        ("uest", "任务"),
        ("ity_Info", "避难所"),
        ("science", "避难所"),
        ("charge", "充值记录"),
    ];

    private static Preferences Store => World.Current.Preferences;

    /// <summary>With a slot: when the damage was found that its player has answered for.</summary>
    private const string AnswerKey = "damage_known_";

    private static string[] Notice => Store.Get(Preferences.DamageKey).Split('\n');

    /// <summary>The file was damaged, and this slot's player hasn't chosen yet.</summary>
    public static bool AwaitsChoice(string slot) => Notice[0] != Store.Get(AnswerKey + slot);

    /// <summary>Somebody has answered for the last damage: a slot that is empty may have come since.</summary>
    public static bool IsKnownToSomebody =>
        Store.Keys.Any(key =>
            key.StartsWith(AnswerKey, StringComparison.Ordinal) && Store.Get(key) == Notice[0]
        );

    /// <summary>A save moves into the current slot, with whatever its player has answered for.</summary>
    public static void TakeAnswerAlong(string fromSlot)
    {
        if (Store.Get(AnswerKey + fromSlot) is { Length: > 0 } answer)
            Store.Set(AnswerKey + Registry.SavePrefix, answer);
    }

    /// <summary>Older versions wrote no sums: there a thing that can't be read is all that damage leaves behind.</summary>
    public static void NoteUnreadableBags()
    {
        string[] spoilt = [.. SaveUtil.BagsWithUnreadableThings];
        if (spoilt.Length > 0 && !AwaitsChoice(Registry.SavePrefix))
            Store.Set(
                Preferences.DamageKey,
                Preferences.AddToDamageNote(Store.Get(Preferences.DamageKey), spoilt)
            );
    }

    /// <summary>Later damage doesn't bring up again what this slot's player has answered for.</summary>
    public static void NoteChoiceMade()
    {
        string slot = Registry.SavePrefix;
        string[] notice = Notice;
        Store.Set(AnswerKey + slot, notice[0]);
        if (Store.Has(Preferences.DamageKey))
            Store.Set(
                Preferences.DamageKey,
                Preferences.DamageNote(
                    notice[0],
                    notice.Skip(1).Where(key => !key.StartsWith(slot, StringComparison.Ordinal))
                )
            );
        SaveUtil.ForgetLostRecords();
        SaveUtil.LeaveOutUnreadableThings();
    }

    /// <summary>What is missing or spoilt, in the player's words; empty when this slot has lost nothing.</summary>
    public static IReadOnlyList<string> Losses()
    {
        string slot = Registry.SavePrefix;
        var spoilt = Notice.Skip(1).Where(key => key.StartsWith(slot, StringComparison.Ordinal));
        var lost = SaveUtil.SlotKeys.Where(key => !Store.Has(key));
        string[] about = [.. lost.Concat(spoilt).Select(key => AboutOf(key[slot.Length..])).Distinct()];
        return [.. about.Where(word => word != Rest), .. about.Where(word => word == Rest)];
    }

    private static string AboutOf(string key) =>
        Array.Find(Topics, topic => key.Contains(topic.Key, StringComparison.Ordinal)).About ?? Rest;
}
