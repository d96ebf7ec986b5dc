/*
 * Ties a follower to his record and runs his routine. Start clears his fight and puts his Id on
 * the weapon boxes; Update then handles turning, spacing, buffs and progress, and once a second
 * calls LookRound to fetch him back, heal him and cool his skills. isFollower2 selects his Id and
 * the Registry calls made for him, so it must be set before Start.
 */
namespace EmberWilds;

/// <summary>A follower who fights beside the player: the farmer with his axe, the hunter with her crossbow or the cowboy.</summary>
public partial class V_FollowerFight : FightingAlly
{
    private const float StuckSeconds = 5;

    public FollowerFightObj followerFightObj = null!;
    public ref FollowerFightObj Fighter => ref followerFightObj;

    public bool isFollower2;
    public FollowerFight_All_Pb name_pb;
    public ref FollowerFight_All_Pb Who => ref name_pb;

    private Vector2 lastPos;
    private float _stuckSeconds;

    public override int Id => isFollower2 ? FighterId.SecondFollower : FighterId.Follower;
    protected override Companion Stats => Fighter;
    private bool IsFarmer => Who == FollowerFight_All_Pb.Farmer;

    public void enableFollowFightAi() => Think();

    public void disableFollowFightAi() => StopThinking();

    public override void PutAt(Vector2 place)
    {
        lastY = V_Monster.NoLastPlace;
        base.PutAt(place);
    }

    protected override void Start()
    {
        ForgetFight();
        updateHpBar();
        HoldWeapon();
        nearWeaponBoxUp?.Object.Get<boss_skill_one_ball>().Caster = Id;
        nearWeaponBoxDown?.Object.Get<boss_skill_one_ball>().Caster = Id;
        if (isFollower2)
            Announce.To(static () => Registry.ShelterWindows?.ShowSecondFollowersHealth(healthChange: 0));
        else
            Announce.To(static () => Registry.ShelterWindows?.ShowFirstFollowersHealth(healthChange: 0));
    }

    protected override void Update()
    {
        // Once he is dead, his cooldowns, healing and buff checks stand still too.
        if (isDead)
            return;
        if (!isAttacking)
            checkFlipX();
        MakeRoom();
        // Cooldowns are counted in calls of LookRound, so another period here would stretch or
        // shorten them all.
        if (CountDown(ref checkFarFromTip, period: 1))
            LookRound();
        HitBody.CheckBuff();
        WatchProgress();
    }

    private void LookRound()
    {
        if (!isAttacking && IsLeftBehind)
        {
            if (isFollower2)
                Registry.Hero.PlaceSecondFollower();
            else
                Registry.Hero.PlaceFollower();
            Appear();
        }
        CheckHealMy();
        CoolSkills();
    }

    private void WatchProgress()
    {
        if (Feet.Position != lastPos)
        {
            (lastPos, _stuckSeconds) = (Feet.Position, 0);
            return;
        }
        // Comparing the time before and after this frame makes the rescue happen once per
        // standstill: 4.99 to 5.01 triggers it, 5.01 to 5.03 does not. Any movement starts the
        // count again.
        float before = _stuckSeconds;
        _stuckSeconds += Clock.Delta;
        if (before < StuckSeconds && _stuckSeconds >= StuckSeconds)
            pathAgent.ReturnToGround();
    }
}
