/*
 * Drives the hero through the engine's callbacks. Start puts him into a clean state with
 * resetAnyVer, then dresses him and brings pets and followers. Update runs the checks of each
 * frame, first those that also go on in a vehicle, then those for a hero on foot. The blade's
 * collider is stepped in FixedUpdate, and what it touches arrives in OnTriggerEnter.
 */
namespace EmberWilds;

/// <summary>The hero whom the player moves on every map.</summary>
public partial class V_Player : Component
{
    public V_Player_Follower_Normal v_Player_Follower_Normal;
    public ref V_Player_Follower_Normal HitBody => ref v_Player_Follower_Normal;

    public V_PlayerInput v_playerInput;
    public ref V_PlayerInput Movement => ref v_playerInput;

    public readonly Wounds Wounds = new();
    public readonly Threats Threats = new();
    public readonly HitTimes HitTimes = new();

    private static bool IsOutOfPlay =>
        Registry.InControl == Guide.Scene
        || Registry.IsPlayerDead
        || Registry.CurrentMap == null
        || Registry.Hud == null;

    protected override void Start()
    {
        var record = Registry.Player;
        UsualDarknessSize = Darkness.LocalScale;
        resetAnyVer();
        setCurSkin(record.ChosenSkin);
        showPet();
        const string theSavedOne = "";
        record.BringFirstFollower(theSavedOne, evenIfDown: false);
        record.BringSecondFollower(theSavedOne, evenIfDown: false);
    }

    /// <summary>Brings the player back to a clean living state: at the start, after a death and before each map.</summary>
    public void resetAnyVer()
    {
        var record = Registry.Player;
        HitBody.reset();
        CloseBladeBox();
        Figure.Layer = GameWorld.StandingLayer;
        Figure.Tint = Colour.White;
        ShowHands(HandsShown.Main);
        checkFoodTimeTip = record.SecondsPerFood;
        // Two timers start from the water interval, so a change to SecondsPerWater moves the first
        // gain of health as well.
        checkWaterTimeTip = checkHpUpTimeTip = record.SecondsPerWater;
        SetPaceOfHunger();
        resetHurtBox(); // switches the player's feet on again, by which zones notice him
        ComboStep = FirstComboStep;
        isDead = isLightShine = IsGiant = false;
        nextLightShineTime = 0;
        StandStillOrGoOn();
    }

    protected override void Update()
    {
        // Stops all steps below at once, so buffs, hunger and the mech's time stand still during a
        // scene or after death.
        if (IsOutOfPlay)
            return;
        HitBody.CheckBuff();
        NoteWhereHeRunsAbout();
        if (Registry.IsDriving)
            return;
        checkFoodWater();
        checkPowerChange();
        checkFightingChange();
        checkShootFightingChange();
        checkCanAddFloorFire();
        checkCanAddFloorBlueFire();
        CountMechTimeDown();
        FadeIdleShield();
        // The cast comes before the division, so 30 of 120 health gives 0.25 even if both are
        // whole numbers.
        if (!MapId.IsHub(Registry.Player.getCurMapId()))
            Wounds.Beat((float)Registry.Player.Health / Registry.Player.maxHp, Clock.Now);
        FlickerLight();
    }

    protected override void FixedUpdate() => StepBladeBox();

    protected override void LateUpdate() => ColourHandsAsBody();

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        // Contacts of his other colliders have no effect here.
        if (mine == _openBladeBox)
            ShowBladeHit(other);
    }
}
