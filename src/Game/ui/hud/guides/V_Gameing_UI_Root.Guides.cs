/*
 * Decides which tutorial hands are shown. checkGuide runs the lessons for the lent sword, the
 * first bomb, socket stones and pets in turn, each setting its own marks from the player's current
 * state. Last, it hides the hands on the main keys if an enemy was present within the past few
 * seconds. The lessons share some marks, such as guide_for_bag, so the order of the steps decides
 * which value stands.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    /// <summary>The light sword that the tutorial lends to the player, to teach him how to put a weapon on.</summary>
    public const string TutorialWeapon = "near5_3_4";
    private const string TrialIsOver = "试用装仅限4级使用（建议购买光剑礼包获得超值光剑套餐）";

    /// <summary>
    /// The sword's lesson runs at exactly this level; from level 5 on, IsOutgrownTrial is true for
    /// the sword.
    /// </summary>
    private const int LevelOfSwordGuide = 4;

    /// <summary>Seconds without an enemy after which a fight counts as over.</summary>
    private const float SecondsBetweenWaves = 3;

    public SceneObject guide_for_btn_group,
        guide_for_bag,
        guide_for_cur_wp_1,
        guide_for_make,
        guide_for_ten_bg;

    /// <summary>The arrow at the on-screen stick, shown until the stick is first touched.</summary>
    public ref SceneObject StickPointer => ref guide_for_ten_bg;

    /// <summary>
    /// Hands add and remove themselves as they are enabled and disabled, and each compares itself
    /// with this list to find out whether it is the one to be seen.
    /// </summary>
    public List<GuidingHand> GuidingHands { get; } = [];

    public SceneObject guide_for_use,
        guide_for_wp_1,
        guide_for_stone_add,
        guide_for_stone_add_btn;

    /// <summary>The button that opens the sword's card for a player who uses the keyboard.</summary>
    public Button guide_to_sword;

    /// <summary>
    /// The index of a mark is also the index of the gear slot that it points to.
    /// </summary>
    [Count(5)]
    public SceneObject[] guide_for_eq_arr;

    /// <summary>
    /// Becomes true once the sword is worn and in hand. GuideToSword only ever adds to it, so
    /// putting the sword away doesn't restart the lesson.
    /// </summary>
    public bool hasFireForGuangJian;

    /// <summary>
    /// The moment, in real time, before which hands on the main keys stay hidden.
    /// </summary>
    private float _teachesFrom;

    /// <summary>Whether the item is the lent sword, and the player's level is above that of its lesson.</summary>
    public static bool IsOutgrownTrial(CollectObj item) =>
        item.Key == TutorialWeapon && Registry.Player.curLevel > LevelOfSwordGuide;

    /// <summary>Called twice a second.</summary>
    public void checkGuide()
    {
        if (Registry.Player.curLevel == LevelOfSwordGuide && Owned(TutorialWeapon) > 0)
            GuideToSword();
        GuideToBomb();
        if (Registry.Player.KnowsCamp)
            GuideToStones();
        // An occupied first slot leads to the lesson on growth, an empty one to the lesson on
        // deploying a pet.
        guide_for_pet.Active = Registry.Player.Pets.InSlots[0] is { } pet
            ? GuideToGrowth(pet)
            : GuideToFirstPet();
        guide_for_btn_group.Active = guide_for_make.Active || guide_for_pet.Active;
        NoteFight();
        if (Clock.RealNow < _teachesFrom) // checked last, because the steps above also note what the player does in a fight
            HideHandsOnKeys();
    }

    /// <summary>
    /// Each living, switched-on monster that acts by itself pushes the moment forward: seen at
    /// second 100, it keeps the hands hidden until 103.
    /// </summary>
    private void NoteFight()
    {
        if (
            Registry.Monsters.Exists(static monster =>
                monster is { IsSwitchedOn: true, isDead: false, ActsByItself: true }
            )
        )
            _teachesFrom = Clock.RealNow + SecondsBetweenWaves;
    }

    /// <summary>
    /// Covers just the hands on the main keys; marks inside windows keep their state. The lessons
    /// set these again on the next check.
    /// </summary>
    private void HideHandsOnKeys() =>
        guide_for_btn_group.Active =
            guide_for_pet.Active =
            guide_for_make.Active =
            guide_for_bag.Active =
            guide_for_cur_wp_1.Active =
                false;

    /// <summary>
    /// Null when the sword isn't among the cells shown at present, so callers must allow for that.
    /// </summary>
    private UI_BagItem? SwordCell => ShownBagCells.Find(cell => cell.Item?.Key == TutorialWeapon);

    private void WireGuides() => guide_to_sword.OnClick(_ => SwordCell?.OnClick());

    private static int Owned([ItemKey] string key) => Registry.Player.Bag.getItemCount(key);

    private void GuideToSword()
    {
        var weapons = Registry.Player.UsualWeapons;
        bool isWorn = weapons.Slots[EquipType.Melee]?.Item.Key == TutorialWeapon;
        hasFireForGuangJian |= isWorn && weapons.SlotInHand == EquipType.Melee;
        // The lesson has two stages: a sword not yet worn makes the bag's hand show, a worn one
        // that was never in hand makes the weapon's hand show. Afterwards both stay off.
        bool waitsInBag = !hasFireForGuangJian && !isWorn;
        guide_for_cur_wp_1.Active = !hasFireForGuangJian && isWorn;
        guide_for_bag.Active = waitsInBag;
        guide_for_use.Active =
            waitsInBag && ItemCardWindow.Active && Registry.ChosenCell?.Item.Key == TutorialWeapon;
        ShineOnSword(waitsInBag);
    }

    private void HideBagTutorial()
    {
        guide_for_bag.Active = guide_for_use.Active = guide_for_cur_wp_1.Active = false;
        ShineOnSword(shines: false);
    }

    private void ShineOnSword(bool shines)
    {
        var cell = SwordCell;
        cell?.guide_for_shine.Active = shines;
        guide_to_sword.Object.Active = shines && cell != null;
    }

    /// <summary>
    /// Points at worn items whose first socket is empty, as long as the player owns a spare stone
    /// and has no shelter yet. Otherwise it switches off all marks of this lesson.
    /// </summary>
    private void GuideToStones()
    {
        if (Registry.Player.OwnsShelter || !Registry.Player.Bag.Items.Exists(IsSpareStone))
        {
            guide_for_bag.Active = guide_for_wp_1.Active = false;
            guide_for_stone_add.Active = guide_for_stone_add_btn.Active = false;
            foreach (var mark in guide_for_eq_arr)
                mark.Active = false;
            return;
        }
        // The pattern needs an item in the slot, so an empty slot gets no mark. The same holds for
        // the gear below.
        guide_for_wp_1.Active = Registry.Player.UsualWeapons.InHand is { Item.FirstStone: null };
        bool lacksStone = guide_for_wp_1.Active;
        for (int slot = 0; slot < guide_for_eq_arr.Length; slot++)
        {
            guide_for_eq_arr[slot].Active = Registry.Player.UsualGear.Slots[slot] is { Item.FirstStone: null };
            lacksStone |= guide_for_eq_arr[slot].Active;
        }
        // GuideToSword sets this mark too, but it runs earlier in checkGuide, so the value set
        // here stands.
        guide_for_bag.Active = lacksStone;
        guide_for_stone_add.Active =
            lacksStone && ItemCardWindow.Active && Registry.ItemOnCard is { IsWorn: true, FirstStone: null };
        guide_for_stone_add_btn.Active = guide_for_stone_add.Active && ShelterWindows.stoneListMain.Active;

        // With 3 stones of which 2 are in sockets one is spare; with 2 of 2 none is.
        static bool IsSpareStone(CollectObj item) =>
            item.Record.type == ItemKind.Stone && item.count > item.StoneCountInSockets;
    }
}
