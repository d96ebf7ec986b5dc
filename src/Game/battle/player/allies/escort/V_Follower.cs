namespace EmberWilds;

/// <summary>Somebody who doesn't fight, and who walks after the player once the player has found him.</summary>
public class V_Follower : Walker
{
    private static readonly Vector2 BesideThePlayer = new(-0.2f, 0.2f);

    public bool isStartFollower = true;

    /// <summary>Seconds until the follower next checks whether he was left behind.</summary>
    public float checkFarFromTip = 1;

    public void StartFollower()
    {
        enableAi();
        Object.Child("talk_icon")?.Active = false;
        if (Object.Find<M_Can_Talk>() is not { } talk)
            return;
        talk.isStoryEnd = true;
        talk.SwitchZone(isOn: false);
    }

    public void enableAi() => SwitchMind(isStartFollower = true);

    public void disableAi()
    {
        SwitchMind(isStartFollower = false);
        playIdleAnimForAi();
    }

    protected override void Update()
    {
        if (!isStartFollower)
            return;
        checkFlipX();
        if (!CountDown(ref checkFarFromTip, period: 1) || !IsLeftBehind)
            return;
        disableAi();
        Position = Registry.Hero.Feet.Position + BesideThePlayer;
        enableAi();
    }
}
