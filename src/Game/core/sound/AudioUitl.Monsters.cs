namespace EmberWilds;

// What is heard of monsters
public static partial class AudioUitl
{
    private const string NearWeapon = "player_near_tag",
        Bullet = "bullet_tag";
    private const float SplashDelay = 0.12f;
    private const int SilentPercentInCrowds = 80;

    public static void monsterCallPlay(Monster_All_Pb kind)
    {
        if (!IsInShelter)
            PlayIfAny(MonsterSounds.Of(kind).Call);
    }

    /// <summary><paramref name="atkObj"/>: what has hit it; null for poison and the like.</summary>
    public static void playMonsterHurtAudio(Monster_All_Pb kind, SceneObject? atkObj)
    {
        if (IsLostInCrowd())
            return;
        if (!MonsterSounds.IsArmoured(kind))
            Timeline.Plan(SplashDelay, () => Audio_Util.Play("monster_hurt_fly_blood"));
        else if (atkObj != null)
            PlayHitOnMetal(atkObj);
        if (atkObj != null)
            PlayIfAny(MonsterSounds.Of(kind).Hurt);
    }

    public static void playMonsterDeadAudio(Monster_All_Pb kind)
    {
        if (IsLostInCrowd())
            return;
        PlayIfAny(MonsterSounds.Of(kind).Dead);
        if (MonsterSounds.FallsSoftly(kind))
            Audio_Util.Play("hand_shoot");
    }

    public static void playMonsterAttackAudio(Monster_All_Pb kind)
    {
        if (!IsLostInCrowd())
            PlayIfAny(MonsterSounds.Of(kind).Attack);
    }

    public static void playMonsterShootAttackAudio(Monster_All_Pb kind)
    {
        if (!IsLostInCrowd())
            PlayIfAny(MonsterSounds.Of(kind).Shoot);
    }

    private static bool IsInShelter => Registry.playerObj?.getCurMapId() == MapId.Shelter;

    /// <summary>Where monsters come in crowds, only one sound in five is heard.</summary>
    private static bool IsLostInCrowd()
    {
        bool isCrowded =
            IsInShelter
            || Registry.isInSpeedBattle
            || Registry.isInJiXian
            || Registry.isInMiJing
            || Registry.isInKuangDong;
        return isCrowded && Util.rndInt(0, 100) < SilentPercentInCrowds;
    }

    private static void PlayHitOnMetal(SceneObject attacker)
    {
        if (attacker.Tag == NearWeapon)
            Audio_Util.Play("destroy_near_hurt_normal");
        else if (attacker.Tag == Bullet)
            Audio_Util.Play("tie_gun_hurt");
    }

    private static void PlayIfAny(string sound)
    {
        if (sound.Length > 0)
            Audio_Util.Play(sound);
    }
}
