/*
 * Turns what happens to a monster into sounds: each method looks up the kind's names in
 * MonsterSounds and plays them at the monster, skipping empty names. Near crowds IsLostInCrowd
 * thins these sounds out by chance, while calls fall silent altogether in the shelter. Warnings
 * before shots are not thinned out, so a player still hears the danger.
 */
namespace EmberWilds;

public static partial class AudioUitl
{
    private const float SplashDelay = 0.12f;
    private const int SilentPercentInCrowds = 80;
    private const float FightSeconds = 6;

    private const string SoftEnd = "hand_shoot";

    public static void PlayFightMusic() => World.Current.Sounds.PlayFightMusic(FightSeconds);

    public static void monsterCallPlay(Monster_All_Pb kind, SceneObject monster)
    {
        if (!IsInShelter)
            PlayIfAny(MonsterSounds.Of(kind).Call, monster);
    }

    /// <summary><paramref name="atkObj"/> is what has hit the monster; null for a status such as poison.</summary>
    public static void playMonsterHurtAudio(Monster_All_Pb kind, SceneObject monster, SceneObject? atkObj)
    {
        // Comes before the draw, so a hit keeps the fight music going even when its sounds are
        // left out.
        PlayFightMusic();
        // One draw covers splash, metal and cry, so they are heard or dropped together.
        if (IsLostInCrowd())
            return;
        // A status such as poison has no attacker: it still splashes on flesh, but makes no ring
        // on armour and, below, no cry.
        if (!MonsterSounds.IsArmoured(kind))
            PlaySplashOfBlood(monster);
        else if (atkObj != null)
            PlayHitOnMetal(monster, atkObj);
        if (atkObj != null && MonsterSounds.Of(kind).Hurt is { Length: > 0 } cry)
            Audio_Util.PlayUnlessHeard(cry, monster);
    }

    /// <summary>
    /// The check for a splash already playing runs after the delay, not at the hit.
    /// </summary>
    private static void PlaySplashOfBlood(SceneObject monster) =>
        Timeline.Plan(SplashDelay, () => Audio_Util.PlayUnlessHeard("monster_hurt_fly_blood", monster));

    public static void playMonsterDeadAudio(Monster_All_Pb kind, SceneObject monster)
    {
        if (IsLostInCrowd())
            return;
        PlayIfAny(MonsterSounds.Of(kind).Dead, monster);
        if (MonsterSounds.BurstsWhenItDies(kind))
            Audio_Util.Play(SoftEnd, monster);
    }

    public static void playMonsterAttackAudio(Monster_All_Pb kind, SceneObject monster)
    {
        if (!IsLostInCrowd())
            PlayIfAny(MonsterSounds.Of(kind).Attack, monster);
    }

    public static void playMonsterShootAttackAudio(Monster_All_Pb kind, SceneObject monster)
    {
        if (!IsLostInCrowd())
            PlayIfAny(MonsterSounds.Of(kind).Shoot, monster);
    }

    /// <summary>Plays a warning before a shot, unless the monster has a cry that warns (<see cref="CryBeforeShot"/>).</summary>
    public static void AnnounceShot(Monster_All_Pb kind, SceneObject monster)
    {
        // Complements CryBeforeShot: a kind without an attack sound, such as robot1, is warned of
        // here and stays silent there.
        if (MonsterSounds.Of(kind).Attack.Length == 0)
            Warnings.Sound(Warnings.Shot, monster);
    }

    /// <summary>Plays the monster's cry, or a warning when the cry is left out in a crowd.</summary>
    public static void CryBeforeShot(Monster_All_Pb kind, SceneObject monster)
    {
        string cry = MonsterSounds.Of(kind).Attack;
        // The length is tested first, so a kind without a cry gets no second warning.
        if (cry.Length > 0 && IsLostInCrowd())
            Warnings.Sound(Warnings.Shot, monster);
        else
            PlayIfAny(cry, monster);
    }

    private static bool IsInShelter => Registry.Player?.getCurMapId() == MapId.Shelter;

    /// <summary>Decides by chance whether a sound is left out.</summary>
    private static bool IsLostInCrowd()
    {
        bool isCrowded = IsInShelter || ModeTraits.IsCrowded;
        // Outside crowds no number is drawn; in them, draws of 0 to 79 silence the sound.
        return isCrowded && Util.rndInt(0, 100) < SilentPercentInCrowds;
    }

    private static void PlayHitOnMetal(SceneObject hit, SceneObject attacker)
    {
        if (attacker.Tag == MonsterHit.BlowTag)
            Audio_Util.Play("destroy_near_hurt_normal", hit);
        else if (attacker.Tag == MonsterHit.BulletTag)
            Audio_Util.Play("tie_gun_hurt", hit);
    }

    private static void PlayIfAny(string sound, SceneObject source)
    {
        if (sound.Length > 0)
            Audio_Util.Play(sound, source);
    }
}
