namespace EmberWilds;

/// <summary>
/// Tells which records the current slot has lost through a damaged file. Until the player has chosen how he goes on,
/// nothing of the slot is sent to the server, where it would replace a good copy.
/// </summary>
public static class SaveDamage
{
    private const string Rest = "其它记录";

    /// <summary>Parts of keys, and what their records are about.</summary>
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

    /// <summary>
    /// The beginning of a key; the name of a slot follows it. Once the slot's player has chosen how to go on after some
    /// damage, the time of that damage is saved there.
    /// </summary>
    private const string AnswerKey = "damage_known_";

    private static string[] Notice => Store.Get(Preferences.DamageKey).Split('\n');

    /// <summary>Whether the file was damaged and this slot's player hasn't chosen yet how he goes on.</summary>
    public static bool AwaitsChoice(string slot) => Notice[0] != Store.Get(AnswerKey + slot);

    /// <summary>Whether the player of any slot has chosen how he goes on after the last damage. If so, a slot without records may simply be new: it needn't have lost them.</summary>
    public static bool IsKnownToSomebody =>
        Store.Keys.Any(key =>
            key.StartsWith(AnswerKey, StringComparison.Ordinal) && Store.Get(key) == Notice[0]
        );

    public static void TakeAnswerAlong(string fromSlot)
    {
        if (Store.Get(AnswerKey + fromSlot) is { Length: > 0 } answer)
            Store.Set(AnswerKey + Registry.SavePrefix, answer);
    }

    /// <summary>
    /// Notes a bag as damaged if it holds things that can't be read. Older versions wrote no checksums, so there is no
    /// other trace of damage in their saves.
    /// </summary>
    public static void NoteUnreadableBags()
    {
        string[] spoilt = [.. SaveUtil.BagsWithUnreadableThings];
        if (spoilt.Length > 0 && !AwaitsChoice(Registry.SavePrefix))
            Store.Set(
                Preferences.DamageKey,
                Preferences.AddToDamageNote(Store.Get(Preferences.DamageKey), spoilt)
            );
    }

    /// <summary>
    /// Notes that the player has chosen how he goes on, so that later damage doesn't bring up the old damage again.
    /// </summary>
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
