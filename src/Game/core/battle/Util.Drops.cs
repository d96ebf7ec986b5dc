/*
 * Turns a list of won things into pickups on the floor, or puts them straight into the bag.
 * dropItem records the list where it must be saved and plans one dropOneItem after another; that
 * spawns the pickup, puts it into the current room and hands it to FloorDrop for the movement.
 * Experience is granted at once and never lies on the floor. Spent casings are thrown out here
 * too, by a separate path.
 */
using System.Globalization;

namespace EmberWilds;

public static partial class Util
{
    public const string BossDropsKey = "day_boss_drop_coin_count";

    private const float CasingSpread = 20;

    /// <summary>
    /// When the world boss has dropped things more often than this today, his further drops are empty.
    /// </summary>
    private const int MostBossDrops = 30;

    /// <param name="goesIntoBag">True for the reward of a sweep. On the floor it would be lost to a player who leaves or has a full bag.</param>
    public static int dropItem(SceneObject dropper, DropSerObj dropSerObj, bool goesIntoBag = false)
    {
        var items = dropSerObj.Things;
        if (goesIntoBag)
        {
            Announce.To(() => Registry.RewardWindows?.ListRewardsIfSeveral(items));
            // A single thing is announced by itself; several are left to the reward window.
            items.ForEach(item => V_Collect.PutIntoBag(item, isTold: items.Count == 1));
            return items.Count;
        }
        // Must come before the list is saved and counted, because it may empty the items.
        if (Registry.IsInWorldBossFight)
            CountBossDrop(items);
        // Owed loot goes before the chapter's list. Elsewhere, and in the tutorial, nothing is
        // recorded.
        var list =
            OwedLoot.IsFrom(dropper) ? LootList.Owed
            : Registry.IsInChapter && !ChapterTraces.IsInTutorial ? LootList.OnFloor
            : null;
        // The whole list is recorded before the first thing appears, so things still waiting for
        // their turn are already on it.
        if (items.Count > 0)
            list?.Add(items);
        for (int i = 0; i < items.Count; i++)
        {
            // Fresh variables for each round: the planned action runs later, when i has already
            // moved on.
            var (item, idx) = (items[i], i);
            if (item.Record is { rarity: > Rarity.Gold, type: ItemKind.Equipment or ItemKind.Weapon })
                Audio_Util.Play("drop_epic", dropper);
            // Things follow each other by 0.12 s: the first after 0.001 s, the third after 0.241
            // s.
            Timeline.Plan(
                idx * 0.12f + 0.001f,
                () =>
                {
                    if (dropper.Exists)
                        dropOneItem(dropper, item, idx, list);
                }
            );
        }
        return items.Count;
    }

    private static void CountBossDrop(List<CollectObj> items)
    {
        int today = new SavedRecord("drops of the world boss", SaveUtil.ReadRecord(BossDropsKey)).Int(0);
        // The count is read before this drop is added, so counts 0 to 30 still give things and the
        // next drop is emptied. Emptied drops are counted as well.
        if (today > MostBossDrops)
            items.Clear();
        SaveUtil.WriteRecord(BossDropsKey, (today + 1).ToString(CultureInfo.InvariantCulture));
    }

    /// <param name="lootList">The saved list on which the thing stands until it is picked up.</param>
    public static void dropOneItem(
        SceneObject dropper,
        CollectObj item,
        int placeInFan = 0,
        LootList? lootList = null
    )
    {
        // Experience has no pickup that could strike it off later, so it leaves the list here.
        if (item.Key == ItemKey.Experience)
        {
            lootList?.StrikeOff(item);
            Learn(dropper, item.count);
            return;
        }
        var template = dropper.World.Templates.Find(DropTemplate(item.Record.pb_key));
        if (UltimatePool.spawn(template, asker: item.Record.pb_key) is not { } laid)
            return;
        var pickup = laid.Get<V_Collect>();
        pickup.init(item, dropper);
        pickup.ListedIn = lootList;
        // The parent is set before Throw gives the thing its starting position.
        PutIntoRoom(laid, pickup);
        new FloorDrop(dropper, pickup, placeInFan).Throw();
        // Falls within the drop, which starts at 0.3 s and lasts until 1.3 s.
        Timeline.Plan(seconds: 0.6f, () => EventSounds.dropPlay(item.Key, laid));
    }

    private static void Learn(SceneObject dropper, int amount)
    {
        var monster = dropper.Find<V_Monster>();
        int exp = Registry
            .Player.GainExp(amount, monster?.curLevel ?? 0, isBigBoss: false, ExperienceFrom.Reward)
            .Amount;
        // The number shows what GainExp really granted, and appears only over monsters.
        if (exp > 0 && monster != null)
            NumberUtil.showDamage(dropper.Position, new(HitKind.Experience, exp), monster.Middle.Position);
    }

    private static void PutIntoRoom(SceneObject laid, V_Collect pickup)
    {
        // The player's room goes before a running train; with neither, the thing keeps the parent
        // it was spawned with.
        if (Registry.PlayersRoom is { } room)
        {
            pickup.isInRoom = true;
            laid.SetParent(room);
        }
        else if (Registry.SubwayTrain is { isStart: true } train)
            laid.SetParent(train.getCurRoom());
    }

    /// <summary>Throws out a spent casing, which then hops on the ground at <paramref name="place"/>.</summary>
    public static void dropDanke(SceneObject dropper, Vector2 place)
    {
        bool isSmall = Registry.Player.Weapons.SlotInHand == EquipType.Handgun;
        if (UltimatePool.spawn(isSmall ? Registry.SmallCasing : Registry.LargeCasing) is not { } casing)
            return;
        if (Registry.PlayersRoom != null && Registry.PlayersRoomLitter is { } floor)
            casing.SetParent(floor);
        casing.Position = place;
        // A dropper mirrored by a negative X scale gives an angle from -20 to 20 degrees,
        // otherwise from 160 to 200.
        casing.Angle = (dropper.Scale.X < 0 ? 0 : 180) + rndFloat(-CasingSpread, CasingSpread);
        casing.Find<PlayNormalAnim>()?.playAnim(state: null);
        Timeline.Plan(seconds: 0.08f, static () => Audio_Util.Play("danke"));
    }

    [TemplateName]
    private static string DropTemplate([CheckedWith("Item.pb_key")] string pbKey) =>
        "LoadPrefab/DropItem/item_" + pbKey;
}
