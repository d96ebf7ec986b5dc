using System.Globalization;

namespace EmberWilds;

/// <summary>The mech's three wings, which of them is shown, and their bonuses.</summary>
public partial class WingListObj
{
    public const int Slots = 3;

    public CollectObj?[] WingArr = new CollectObj?[Slots];

    public CollectObj? curWing;

    public ref CollectObj? ShownWing => ref curWing;

    /// <summary>What the wings add in the mech form: to the hit rate, to the rate of critical hits, and to the damage of critical hits.</summary>
    public float wing_ming_zhong_up,
        wing_crtical_up,
        wing_crtical_damage_up;

    public float wing_change_times_up;

    public ref float MoreMechSeconds => ref wing_change_times_up;

    /// <param name="savedKeys">The keys of the three wings, and the slot of the wing that is shown.</param>
    public WingListObj(string[] savedKeys)
    {
        var bag = Registry.Player.Bag.Items;
        // A wing that is marked as fitted but lies in no slot could never be used
        bag.ForEach(i => i.IsWingFitted = false);
        for (int i = 0; i < WingArr.Length; i++)
        {
            if (SlotText.Find(bag, ItemKind.Wing, savedKeys, i) is not { } wing)
                continue;
            wing.IsWingFitted = true;
            WingArr[i] = wing;
            if (savedKeys.ElementAtOrDefault(Slots) == i.ToString(CultureInfo.InvariantCulture))
                ShownWing = wing;
        }
        foreach (var wing in WingArr)
            wing?.Recompute();
        updateWingEffect();
    }

    public void changeOne(int slot, CollectObj item)
    {
        if (WingArr[slot] is { } outgoing)
            Replace(outgoing, item);
        ShownWing ??= item;
        item.IsWingFitted = true;
        WingArr[slot] = item;
        item.Recompute();
        saveToLocal();
        updateWingEffect();
        Registry.Player.ComputeBonusesAndStats();
        SaveUtil.SavePlayerItemList();
    }

    private void Replace(CollectObj outgoing, CollectObj item)
    {
        outgoing.IsWingFitted = false;
        item.SwapSocketsWith(outgoing);
        outgoing.Recompute();
        if (ShownWing == outgoing)
            ShownWing = item;
    }

    public void showOne(CollectObj item)
    {
        ShownWing = item;
        saveToLocal();
    }

    public void saveToLocal()
    {
        int shown = ShownWing == null ? -1 : Array.LastIndexOf(WingArr, ShownWing);
        SaveUtil.WriteRecord(
            "cur_wing_list_key",
            string.Concat(WingArr.Select(w => SlotText.Of(w) + "|")) + shown
        );
    }

    public void updateWingEffect()
    {
        wing_ming_zhong_up = Bonus(slot: 0, Consts.wing_ming_zhong_arr) * 0.01f;
        wing_crtical_up = Bonus(slot: 1, Consts.wing_crtical_arr) * 0.01f;
        wing_crtical_damage_up = Bonus(slot: 2, Consts.wing_crtical_damage_arr) * 0.01f;
        MoreMechSeconds = 0;
        for (int i = 0; i < WingArr.Length; i++)
            MoreMechSeconds += Bonus(i, Consts.wing_change_times_arr);
    }

    private float Bonus(int slot, float[] byRarity) =>
        WingArr[slot] is { } wing ? byRarity[Math.Clamp(wing.Record.rarity, 1, byRarity.Length) - 1] : 0;
}
