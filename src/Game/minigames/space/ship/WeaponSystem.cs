/*
 * Fires the ship's weapons without a click, by the levels in buffListObj. StartGame creates that
 * list, and until then no volley, rocket or laser is fired; ReStart empties it. Update does
 * nothing while time or the field stands still, and otherwise runs the buffs, the cannons, the
 * crusher and the shield of a living ship. The volley, the rockets and the laser each pass their
 * own last time to TakeTurn, so they rest independently.
 */
namespace EmberWilds.SpaceShooter;

/// <summary>The ship's weapons.</summary>
public sealed partial class WeaponSystem : Component
{
    private const float VolleyRest = 0.5f,
        SalvoRest = 3,
        LaserRest = 6,
        BetweenRockets = 0.15f;
    private const int RocketsALevel = 2;

    public CannonsSettings cannonsSettings = new();

    public CrusherSettings crusherSettings = new();

    public SceneObject? Protective;

    public SpaceBuffListObj? buffListObj;

    public float lastCreateFireTime,
        lastSkill1FireTime,
        lastSkill2FireTime;

    private readonly ShotFan _fan = new();

    private static PlaneGameManager Field => PlaneGameManager.Instance!;
    private static MPlayer_Controller Ship => Field.mPlayerController;

    public void StartGame() => buffListObj ??= new SpaceBuffListObj();

    public void GameTest()
    {
        buffListObj!.GameTest();
        // GameTest only puts the buffs in the list; the levels follow from this recount.
        buffListObj.updateAllVer();
    }

    public void ReStart()
    {
        buffListObj?.clearAllBuff();
        Ship.CloseInvincible();
    }

    protected override void Update()
    {
        if (Clock.Scale <= 0 || Field.isPause)
            return;
        if (Ship.getDead())
        {
            // A lost ship loses its crusher at once, without waiting for the timer.
            _RemoveCrusher();
            return;
        }
        _UpdateBuff();
        _UpdateCannons();
        _UpdateCrusher();
        _UpdateShield();
    }

    private void _UpdateBuff()
    {
        if (buffListObj is not { } buffs)
            return;
        // Aimed first, because the volley below reads the lists that this fills.
        _fan.Aim(buffs, Field.FrontSpawner.Position);
        UseGifts(buffs);
        OnNormalAttackClick(_fan.Starts, _fan.Directions);
        OnSkill1Click(RocketsALevel * buffs.have_skill_count_1);
        // Tested before the turn is taken, so the laser stays rested while the ship has no buff
        // for it.
        if (buffs.have_skill_count_2 > 0)
            OnSkill2Click();
    }

    public void OnNormalAttackClick(List<Vector2> muzzles, List<Vector2> ways)
    {
        if (!TakeTurn(ref lastCreateFireTime, VolleyRest))
            return;
        Field.PlayAudio(ShooterSound.Volley);
        for (int i = 0; i < muzzles.Count; i++)
            PlaneUtil.CreatePlayerBullet(muzzles[i], ways[i]);
    }

    public void OnSkill1Click(int skill1Count)
    {
        // The turn is taken even when the count is 0, so a first rocket buff may wait up to 3
        // seconds for its salvo.
        if (!TakeTurn(ref lastSkill1FireTime, SalvoRest))
            return;
        // Level 2 gives 4 rockets, which leave one by one after 0.15, 0.3, 0.45 and 0.6 seconds.
        for (int i = 1; i <= skill1Count; i++)
            After(BetweenRockets * i, delayToFire);
    }

    public void OnSkill2Click()
    {
        if (TakeTurn(ref lastSkill2FireTime, LaserRest))
            Ship.OnSkill2Click();
    }

    public void delayToFire() => Ship.OnSkill1Click();

    /// <summary>Returns true when the weapon has rested long enough since its last shot, and lets it rest anew.</summary>
    private bool TakeTurn(ref float last, float rest)
    {
        if (Clock.Now - last <= rest)
            return false;
        last = Clock.Now;
        return true;
    }
}
