namespace EmberWilds;

/// <summary>A guarded spot of a monster. It shows the damage that a hit would have done without the guard.</summary>
public class V_Monster_Def_Hurt_Box : Component
{
    public V_Monster v_Monster_js;

    /// <summary>Whether the spot has been hit in the present time step of 0.02 s.</summary>
    public bool triggerBugFix;
    public ref bool IsHitThisStep => ref triggerBugFix;

    protected override void OnEnable() => IsHitThisStep = false;

    protected override void FixedUpdate() => IsHitThisStep = false;

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (v_Monster_js.isDead || IsHitThisStep)
            return;
        IsHitThisStep = true;
        var source = other.Object;
        if (source.Tag == MonsterHit.BlowTag)
            v_Monster_js.hurtNow(
                source,
                knownDamage: null,
                withoutStagger: false,
                bullet: null,
                showsNumberOnGuard: true,
                skill: source.Find<boss_skill_one_ball>()
            );
        else if (source.Tag == MonsterHit.BulletTag && source.Find<V_Bullet>() is { } bullet)
        {
            v_Monster_js.hurtNow(
                source,
                knownDamage: null,
                withoutStagger: false,
                bullet,
                showsNumberOnGuard: true
            );
            v_Monster_js.Spend(bullet, blastHurtsOthers: false);
        }
    }
}
