/*
 * Feeds a deployed pet: each click on the key takes one meal and raises the level by one.
 * openPetGrowUp stores the pet, ShowLevel reads its level and redraws the window, and
 * PetGrowUpClick runs FeedPet, which ends in ShowLevel again. The windows for breakthroughs and
 * stars share _pet, Slot, OpenForShownPet, CloseOverPets and ShowGrownPet with this one, so a
 * change to these reaches all three.
 */
namespace EmberWilds;

// The level belongs to the slot, and not to the pet in it
public partial class V_PET_SYS_UI
{
    /// <summary>
    /// Once the player has less food than this, the red dots that remind him to feed the pets go out.
    /// </summary>
    private const int PlentyOfFood = 40;

    public SceneObject Pet_grow_up_main;

    public SceneObject Pet_grow_up_close_btn,
        Pet_grow_up_dot,
        Pet_grow_up_next,
        Pet_grow_up_top;

    public Button Pet_grow_up_btn;
    public Stand Pet_grow_up_stand;
    public Cost Pet_grow_up_cost;
    public Label Pet_grow_up_lv,
        Pet_grow_up_lv_next,
        Pet_grow_up_val,
        Pet_grow_up_val_next;
    /// <summary>
    /// A copy of the slot's level that ShowLevel refreshes. CanGrow and Meal go by it, so ShowLevel
    /// must run after each change of the level.
    /// </summary>
    public int curPetGrowLv;

    /// <summary>
    /// Set by OpenForShownPet before any of the three growth windows opens; the code behind their
    /// keys relies on it.
    /// </summary>
    private CollectObj _pet;

    /// <summary>From 0.</summary>
    private int Slot => Registry.Player.Pets.getPetIdxByItem(_pet);

    /// <summary>
    /// The last meal is eaten at LastLevel - 1; at LastLevel a click only ends the guide and plays
    /// its sound.
    /// </summary>
    private bool CanGrow => curPetGrowLv < PetRules.LastLevel;
    private Need Meal => new(ItemKey.PetFood, PetGrowth.FoodAt(curPetGrowLv));

    public void openPetGrowUp(SceneObject? btn = null)
    {
        if (!OpenForShownPet(Pet_grow_up_main))
            return;
        ShowLevel();
        Registry.Hud.SupplyPackWindow.ShowKeysToIt(V_Pack_Sell_UI.FoodPacks);
    }

    public void updateGrowMCount()
    {
        int held = Purse.Held(ItemKey.PetFood),
            need = Meal.Amount;
        // From 1 to 39 the call is switched off. With no food at all, or with 40 and more, it
        // stays as it was.
        if (held is > 0 and < PlentyOfFood)
            Registry.CallsToRaisePets = false;
        Pet_grow_up_dot.Active = CanGrow && held >= need;
        Pet_grow_up_cost.Object.Active = CanGrow;
        Pet_grow_up_cost.Show(Meal);
        Pet_grow_up_cost.amount.Tint = Colour.White;
        // The need stands first and only the held amount is coloured: a need of 30 with 12 held
        // gives 30/12 with the 12 in the colour for too little.
        Pet_grow_up_cost.amount.Text = $"{need}/{(held < need ? "[FF082B]" : "[44FF45]")}{held}[-]";
    }

    public void PetGrowUpClick(SceneObject? btn = null)
    {
        Registry.Hud.EndPetLevelGuide();
        Audio_Util.Play("ui_click");
        if (CanGrow)
            SaveUtil.AllOrNothing(FeedPet);
    }

    public void PetGrowUpCloseBtnClick(SceneObject? btn) => CloseOverPets(Pet_grow_up_main);

    private void FeedPet()
    {
        // Payment comes first, so a refusal leaves the level untouched.
        if (!new Materials([Meal]).Take())
        {
            Announce.Toast("材料不足", seconds: 1);
            return;
        }
        // Must precede ComputeBonusesAndStats, which would otherwise work with the old level.
        Registry.Player.Pets.SlotLevels[Slot]++;
        SaveUtil.savePetLvList();
        EventQuests.Count(EventQuestKind.GrowPet);
        Registry.Player.ComputeBonusesAndStats();
        Announce.Toast("升级成功", seconds: 1);
        Audio_Util.Play("ui_talent_level_up");
        Pet_grow_up_stand.Absorb(Pet_grow_up_cost.icon);
        Cheer.Bounce(Pet_grow_up_stand.frame);
        Cheer.Bounce(Pet_grow_up_lv);
        ShowLevel();
        ShowGrownPet(listsAnew: false);
    }

    private void ShowLevel()
    {
        curPetGrowLv = Registry.Player.Pets.getPetLvByItem(_pet);
        Pet_grow_up_stand.Show(_pet);
        Pet_grow_up_lv.Text = ItemSlot.Level(curPetGrowLv);
        Pet_grow_up_lv_next.Text = ItemSlot.Level(curPetGrowLv + 1);
        Pet_grow_up_val.Text = PetGrowth.LevelBonus(_pet, curPetGrowLv);
        // Worked out at the last level too, so LevelBonus must accept a level one past LastLevel.
        Pet_grow_up_val_next.Text = PetGrowth.LevelBonus(_pet, curPetGrowLv + 1);
        Pet_grow_up_next.Active = Pet_grow_up_btn.Usable = CanGrow;
        Pet_grow_up_top.Active = !CanGrow;
        Pet_grow_up_btn.Text = LangUtil.getStr(CanGrow ? "宠物升级" : "已满级");
        updateGrowMCount();
    }

    /// <summary>Returns false for a pet that isn't deployed: only deployed pets grow.</summary>
    private bool OpenForShownPet(SceneObject window)
    {
        if (Registry.ItemOnCard is not { } pet || Registry.Player.Pets.getPetIdxByItem(pet) < 0)
            return false;
        // Stored only after both checks, so a refusal keeps the earlier pet and leaves the window
        // as it is.
        _pet = pet;
        // The assignment yields true, which both opens the window and reports success.
        return window.Active = true;
    }

    private static void CloseOverPets(SceneObject window)
    {
        window.Active = false;
        Registry.RewardWindows.ShowPetCardAgain(); // a material that was looked at had taken the card
    }

    /// <summary>
    /// Feeding passes false, a new star passes true, and a climb passes true only after a
    /// breakthrough.
    /// </summary>
    private void ShowGrownPet(bool listsAnew)
    {
        Registry.Hud.showItemInfo(_pet);
        Registry.RewardWindows.updatePetList(choosesFirst: false, listsAnew);
    }

    private void WireLevelUp()
    {
        Pet_grow_up_btn.OnClick(PetGrowUpClick);
        // The window is tested first, so the food isn't checked while it is closed.
        Pet_grow_up_btn.RefusesWhile(() => Pet_grow_up_main.Active && !new Materials([Meal]).AreHeld);
        Pet_grow_up_close_btn.OnClick(PetGrowUpCloseBtnClick);
        ClosesOnBack.Bind(Pet_grow_up_main, PetGrowUpCloseBtnClick);
    }
}
