namespace EmberWilds;

// What touches him, and which hurt that is
public partial class V_Player_Follower_Normal
{
    /// <summary>On the boxes of monsters' skills, and of traps.</summary>
    public const string MonsterSkillTag = "boss_skill_atk_box_tag";
    private const string MonsterWeaponTag = "monster_weapon_tag",
        MonsterBulletTag = "monster_bullet_tag";
    private const float SkillMemorySeconds = 4,
        RescueFrostSeconds = 1.5f,
        RescueMireSeconds = 2.5f,
        SameBoxSeconds = 0.5f,
        SameBlowSeconds = 0.5f;

    public Collider hurtBox;

    /// <summary>He has been touched in this fixed step, and feels no second touch.</summary>
    public bool triggerBugFix;

    /// <inheritdoc cref="triggerBugFix"/>
    public ref bool IsTouchedThisStep => ref triggerBugFix;
    public readonly SkillHurtInfo?[] last3SkillInfoArr = new SkillHurtInfo?[3];

    /// <summary>The box of a skill that has hurt him last, and when.</summary>
    private (SceneObject? Box, float At) _felt;

    /// <summary>The bosses' blows that he feels now, each by its first piece.</summary>
    private readonly List<Blow> _blows = [];

    /// <summary>Counts a hit of the skill, unless it has had its share of them.</summary>
    public bool checkCurSkillCanHurt(int hurtType, int maxCount)
    {
        cleanSkillHurtInfoArr();
        if (getOneSkillHurtInfo(hurtType) is not { } known)
        {
            addOneSkillHurtInfo(new SkillHurtInfo(hurtType, count: 1, Clock.Now + SkillMemorySeconds));
            return true;
        }
        if (known.curHurtCount >= maxCount)
            return false;
        known.curHurtCount++;
        return true;
    }

    public SkillHurtInfo? getOneSkillHurtInfo(int hurtType)
    {
        foreach (var info in last3SkillInfoArr)
            if (info?.skill_id == hurtType)
                return info;
        return null;
    }

    public void cleanSkillHurtInfoArr()
    {
        for (int i = 0; i < last3SkillInfoArr.Length; i++)
            if (last3SkillInfoArr[i]?.delTime <= Clock.Now)
                last3SkillInfoArr[i] = null;
    }

    public bool addOneSkillHurtInfo(SkillHurtInfo info)
    {
        int free = Array.IndexOf(last3SkillInfoArr, null);
        if (free >= 0)
            last3SkillInfoArr[free] = info;
        return free >= 0;
    }

    protected override void FixedUpdate() => IsTouchedThisStep = false;

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (mine != hurtBox || IsTouchedThisStep)
            return;
        IsTouchedThisStep = true;
        if (Registry.IsPlayerDead)
            return;
        var source = other.Object;
        var skill = source.Find<boss_skill_one_ball>();
        if (source.Tag == MonsterWeaponTag)
            Take(new(HurtType.Monster), source, source.Parent, skill?.Damage);
        else if (source.Tag == MonsterBulletTag && source.Find<V_Monster_Bullet>() is { } bullet)
            Take(Impacts.OfBullet(bullet.monster_bullet_type), source, bullet.atkObj, skill?.Damage);
        else if (source.Tag == MonsterSkillTag && skill != null && !HasJustFelt(source))
            TakeSkill(skill);
    }

    /// <summary>Who stands at the rim of a box leaves and enters it with every step, and would be dead in a moment.</summary>
    private bool HasJustFelt(SceneObject box)
    {
        bool isSame = _felt.Box == box && Clock.Now < _felt.At + SameBoxSeconds;
        if (!isSame)
            _felt = (box, Clock.Now);
        return isSame;
    }

    /// <summary>
    /// A boss's blow may come in many pieces, such as a swing with balls that set out from it: two or three at once would kill.
    /// Only what bosses do brings its damage along, and the spikes of ordinary monsters. Balls that are counted may hit together, but not with a swing.
    /// </summary>
    private bool BelongsToFeltBlow(Touch touch, DamageObj? damage)
    {
        if (damage is not { damage: > 0 })
            return false;
        if (FeltBlowOf(damage.attacker) is not { } felt)
        {
            _blows.Add(new(damage.attacker, touch.Hurt, Clock.Now + SameBlowSeconds));
            return false;
        }
        if (touch.MostHits > 0 && touch.Hurt == felt.Hurt)
            return false;
        return ++felt.Pieces > damage.piecesAtOnce;
    }

    private Blow? FeltBlowOf(SceneObject? attacker)
    {
        for (int i = _blows.Count - 1; i >= 0; i--)
            if (Clock.Now >= _blows[i].Lasts)
                _blows.RemoveAt(i);
        foreach (var blow in _blows)
            if (blow.Attacker == attacker)
                return blow;
        return null;
    }

    private void TakeSkill(boss_skill_one_ball skill)
    {
        int id = skill.HitBoxKind;
        var rescue = IsHero ? Registry.RescueFogRecord : null;
        switch (id)
        {
            case MonsterBox.ShareOfHealth or MonsterBox.BlastForPlayerOnly:
                if (IsHero)
                    hurt(
                        attacker: null,
                        HurtType.DyingBurst,
                        id == MonsterBox.BlastForPlayerOnly ? skill.Damage : Impacts.DamageOfHealthShare(skill)
                    );
                break;
            case AllyBox.Mine: // a monster's mine: its blast hurts, and not its touch
                break;
            case MonsterBox.Crush:
                hurt(attacker: null, HurtType.Crush);
                break;
            case MonsterBox.RescuePoisonFog when rescue != null:
                hurt(attacker: null, HurtType.RescuePoisonFog);
                break;
            case MonsterBox.RescueColdFog when rescue != null:
                if (World.Chance.Next() < RescueThreat(kitAgainstIt: KitKind.Defence))
                    addBuff(new BuffObj(BuffKey.Freeze, RescueFrostSeconds), alwaysLands: true);
                break;
            case MonsterBox.RescueSandFog when rescue != null:
                if (RescueThreat(kitAgainstIt: KitKind.Lightning) * 100 > Util.rndInt(0, 100))
                    addBuff(new BuffObj(BuffKey.Slow, RescueMireSeconds), alwaysLands: true);
                break;
            case MonsterBox.LightField or MonsterBox.GreatLightField:
                if (AsFollower != null) // the player has it from his feet
                    GiveBuff(Impacts.FieldBuff(id));
                break;
            default:
                Take(Impacts.OfSkill(id), skill.Object, attacker: null, skill.Damage);
                break;
        }
    }

    /// <summary>What his feet have found.</summary>
    internal void TakeFloor(Touch touch, DamageObj? damage)
    {
        if (!Passes(touch, damage))
            hurt(attacker: null, touch.Hurt, damage);
    }

    /// <summary>Whether it leaves him unhurt, since enough of its kind has hit him.</summary>
    private bool Passes(Touch touch, DamageObj? damage) =>
        BelongsToFeltBlow(touch, damage)
        || (touch.MostHits > 0 && !checkCurSkillCanHurt(touch.Hurt, touch.MostHits));

    private void Take(Touch touch, SceneObject source, SceneObject? attacker, DamageObj? damage)
    {
        if (Passes(touch, damage))
            return;
        var origin = OriginOf(source, attacker);
        if (touch.Burst != null)
            Bursts.Play(touch.Burst, source.Position);
        if (touch.IsSpent)
            UltimatePool.despawn(source);
        Sound(touch.Sound);
        long before = IsHero ? HealthAndShield : 0;
        hurt(attacker, touch.Hurt, damage);
        if (IsHero)
        {
            ShowOrigin(origin, before - HealthAndShield);
            AsHero!.Movement.ReelFrom(origin);
        }
    }

    /// <summary>The strength of the rescue's traps, less what the kit made against them takes off.</summary>
    private static float RescueThreat(int kitAgainstIt) =>
        Registry.RescueFogRecord!.value1_ps
        - (Registry.Player.Kits.getKitBySubType(kitAgainstIt)?.KitRecord?.value2_ps ?? 0);

    /// <param name="Lasts">The game time until which its other pieces pass him by.</param>
    private sealed record Blow(SceneObject? Attacker, int Hurt, float Lasts)
    {
        public int Pieces = 1;
    }
}
