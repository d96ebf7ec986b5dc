namespace EmberWilds;

/// <summary>Makes and moves the missiles, blasts and the like of the player's side, and gives them their damage.</summary>
public static class SkillCasts
{
    public const string BoltSound = "dian_line_shine";
    private const float FlightDistance = 10;

    public static DamageObj DamageOfShare(float shareOfAttack, float attack) =>
        new(HitKind.Skill, RoundUp.Share(shareOfAttack, attack));

    /// <param name="caster">The <see cref="FighterId"/> of the fighter who casts.</param>
    /// <param name="does">The <see cref="AllyBox"/>, which says what the box does.</param>
    public static boss_skill_one_ball? Cast(
        SceneObject? template,
        Vector2 at,
        int caster,
        DamageObj? damage,
        int does = AllyBox.Plain
    )
    {
        if (Bursts.Play(template, at) is not { } made)
            return null;
        var box = made.Get<boss_skill_one_ball>();
        Arm(box, caster, damage, does);
        return box;
    }

    public static void Arm(boss_skill_one_ball box, int caster, DamageObj? damage, int does = AllyBox.Plain)
    {
        box.ResetFor(caster);
        box.SetHitBoxKind(does);
        (box.Damage, box.sendBuff, box.BuffSeconds) = (damage, "", 0);
    }

    /// <summary>Sends a missile straight on, along a direction of length 1.</summary>
    public static void Fly(SceneObject missile, Vector2 way, float seconds, float distance = FlightDistance)
    {
        missile
            .World.Tweens.Move(missile, missile.Position + way * distance, seconds)
            .Ease(Ease.Linear)
            .Then(() => UltimatePool.despawn(missile));
    }

    public static bool StrikeWithLightning(Vector2 at, DamageObj damage) =>
        Cast(Registry.SmallLightning, at, FighterId.Player, damage) != null;

    /// <summary>Puts a thing on the floor of the player's room.</summary>
    public static void LayOnFloor(SceneObject thing)
    {
        if (Registry.PlayersRoom != null && Registry.PlayersRoomLitter is { } floor)
            thing.SetParent(floor);
    }

    public static SceneObject? Lay(SceneObject template, Vector2 at)
    {
        if (UltimatePool.spawn(template) is not { } thing)
            return null;
        LayOnFloor(thing);
        thing.Position = at;
        return thing;
    }

    public static void LetLive(SceneObject thing, float seconds)
    {
        var life = thing.Get<PlayNormalAnim>();
        life.delayTime = seconds;
        life.playAnim(state: null);
    }

    /// <summary>Shows a picture for some seconds. While it is shown, another call changes nothing.</summary>
    public static void ShowFor(SceneObject picture, float seconds)
    {
        if (picture.Active)
            return;
        picture.Active = true;
        HideLater(picture, seconds);
    }

    /// <summary>
    /// Begins a time in which affixes and accessories can't make anybody on the player's side invincible.
    /// </summary>
    public static void BeginInvincibilityRest() =>
        Registry.InvincibleAgainAt = World.Current.Clock.Now + Registry.InvincibleRest;

    private static void HideLater(SceneObject picture, float seconds) =>
        Timeline.Plan(
            seconds,
            () =>
            {
                if (picture.Exists)
                    picture.Active = false;
            }
        );
}
