/*
 * Decides which controls are visible during a story, in a car, in survival and around a challenge,
 * and wires the fire, weapon, healing and meal buttons. The methods set Active directly and don't
 * remember what was visible before, so leaving a state works the buttons out anew from Registry.
 * Several of them set the same buttons, such as ReloadKey and FireKey, and there the last call
 * wins.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    private const float PaleAlpha = 0.4f;

    public SceneObject UI_KEY;

    public ref SceneObject FightKeys => ref UI_KEY;

    public SceneObject UI_BTN_GROUP;

    public ref SceneObject WindowKeys => ref UI_BTN_GROUP;

    public SceneObject btnPause,
        UI_PAUSE;

    public ref SceneObject PauseKey => ref btnPause;

    public SceneObject UI_FIRE;

    public ref SceneObject FireKey => ref UI_FIRE;

    public SceneObject UI_FIRE_UP;

    public SceneObject contextKeys;

    public void checkDeviceShowUI() => FireKey.Active = UI_PAUSE.Active = true;

    /// <summary>Shows the controls, or hides them while a story plays.</summary>
    public void RefreshControls() => checkGuideShowUI();

    public void checkGuideShowUI()
    {
        bool isShown = !Guide.Leads(Registry.InControl);
        UI_LEFT_BAR.Active = FireKey.Active = StickHolder.Active = isShown;
        FightKeys.Active = isShown && !Registry.IsDriving;
        SceneObject[] signs =
        [
            UI_FOOD.Object,
            UI_WATER.Object,
            RewardWindows.MapQuestPanel,
            comboSign,
            contextKeys,
        ];
        // These signs are shown and hidden through their Fades component instead of Active, so
        // each of them must have one.
        foreach (var sign in signs)
            sign.Get<Fades>().IsShown = isShown;
        ReloadKey.Object.Active = isShown && Registry.Player.Weapons.SlotInHand != EquipType.Melee;
        WayArrow.Active = isShown && isShowArrow;
        // Runs whether the controls appear or vanish, so an attack held at that moment doesn't go
        // on into the story or out of it.
        stopAttackOp();
        if (isShown)
        {
            filmBars.Active = false;
            ShowTopKeys(areShown: true);
            ShowStick();
        }
        else
            ReleaseStick();
    }

    /// <summary>Interrupts the attack.</summary>
    public void stopAttackOp()
    {
        // UI_FIRE sets this flag and shows UI_FIRE_UP on a press; both are undone here without
        // waiting for the release.
        Registry.IsAttackHeld = false;
        Registry.Hero?.ForgetTap();
        UI_FIRE_UP.Active = false;
        FireKey.Get<Button>().PressAgain();
    }

    /// <param name="type">Not used.</param>
    public void driveCar(bool driveNow, int type = 0)
    {
        UI_POWER.Active = FightKeys.Active = UI_EXP.Active = FireKey.Active = !driveNow;
        // The melee slot has nothing to reload, so the button returns only with another slot in
        // hand.
        ReloadKey.Object.Active = !driveNow && Registry.Player.Weapons.SlotInHand != EquipType.Melee;
    }

    public void ShowForSurvival(bool isSurvival)
    {
        UI_EXP.Active = KeyBarOpener.Active = UI_FOOD.Object.Active = UI_WATER.Object.Active = !isSurvival;
        ShowMealKeys(!isSurvival);
        if (isSurvival)
        {
            // Of the skill buttons only those of the kit, the body tools and the mech are switched
            // off; the hero's first four are left as they are.
            btnKitSkill.Active =
                FirstToolKey.Active =
                btnBodyToolSkill2.Active =
                btnChangeJiJia.Active =
                    false;
            return;
        }
        // Reload is hidden here whatever is in hand; checkGuideShowUI and driveCar set it again by
        // the slot in hand.
        ReloadKey.Object.Active = false;
        initSkillBtn(); // this also begins every skill's wait anew
        updateKitSkillShow();
        updateBodyToolSkillShow();
    }

    public void HideKeysForChallenge()
    {
        SceneObject[] keys = [BagKey, btnQ, KeyBar, KeyBarOpener, btnBarClose, UI_FOOD_btn, UI_WATER_btn];
        foreach (var key in keys.Concat([BladeKey, HandgunKey, LongGunKey]))
            key.Active = false;
        MapClock.Object.Active = true;
        MapClock.Tint = Colour.White;
    }

    public void ShowKeysAfterChallenge()
    {
        BagKey.Active = KeyBarOpener.Active = btnQ.Active = true;
        // A slot without a weapon keeps its button hidden: with only slots 0 and 2 filled, the
        // second button stays off.
        for (int slot = 0; slot < Registry.Player.Weapons.Slots.Length; slot++)
            WeaponKey(slot).Active = Registry.Player.Weapons.Slots[slot] != null;
        // Shown first, because the two methods below don't show a hidden button during a challenge
        UI_Q.Active = UI_FOOD_btn.Active = UI_WATER_btn.Active = true;
        // If no medicine is left, this hides UI_Q again; ShowMealKeys does the same for food and
        // drink.
        updateQBtn(Registry.Player.HealingItem);
        ShowMealKeys(areShown: true);
        btnBarClose.Active = false;
    }

    /// <summary>
    /// Passing null makes ShowOnKey return false, which hides the button without touching the
    /// player's choice.
    /// </summary>
    private void ShowMealKeys(bool areShown)
    {
        updateFoodKeyBtn(areShown ? Registry.Player.ChosenFood : null);
        updateWaterKeyBtn(areShown ? Registry.Player.ChosenDrink : null);
    }

    private void WireControls()
    {
        FireKey.Add(new UI_FIRE { UI_FIRE_UP = UI_FIRE_UP });
        // Zip pairs by position, so the order here must match that of the names. The third button,
        // LongGunKey, gets "3", from which UI_KEY works out weapon slot 2.
        SceneObject[] keys = [BladeKey, HandgunKey, LongGunKey, UI_Q, UI_FOOD_btn, UI_WATER_btn];
        // These are the names by which UI_KEY tells its buttons apart, not keys of the keyboard
        foreach (var (key, name) in keys.Zip(["1", "2", "3", "Q", "O", "P"]))
        {
            key.Add(new UI_KEY { CUR_KEY = name });
            key.Find<Button>()?.IsQuiet = true;
        }
        PaleWhile(PauseKey, () => IsOnRide);
        // no window opens in a car
        PaleWhile(BagKey, () => Registry.IsDriving);
        PaleWhile(KeyBarOpener, () => Registry.IsDriving);
    }

    /// <summary>
    /// The condition is asked anew at each redraw, so the alpha follows the current state. The
    /// button's first child must have a Widget.
    /// </summary>
    private static void PaleWhile(SceneObject key, Func<bool> isUseless) =>
        key.RefusesWhile(
            isUseless,
            redraw: () => key.Children[0].Get<Widget>().Alpha = isUseless() ? PaleAlpha : 1
        );
}
