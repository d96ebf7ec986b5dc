/*
 * Counts down and casts up to three skills of the pet's item. CastSkills asks checkCastSkill
 * whether a ready skill is of use now; true starts its cooldown and shows the shine, while false
 * leaves it ready for the next frame. Skills that free the hero act after a short delay through
 * his hit body, and those aimed at monsters are passed on to BreakGuards and AfflictNearMonsters.
 */
namespace EmberWilds;

public partial class V_Pet
{
    private const int MostSkills = 3;

    private const float CooldownWithStars = 0.8f,
        CleanseDelaySeconds = 0.3f,
        AfflictionReach = 6;

    public float[] skill_cd_times = new float[MostSkills];

    /// <summary>
    /// Zero without an item, which is why the loops over skills may use curPetItem without a null
    /// test.
    /// </summary>
    private int SkillCount => Math.Min(MostSkills, curPetItem?.PetSkills.Count ?? 0);

    /// <summary>
    /// Serve stops before CastSkills while this is false, so cooldowns stand still too, for
    /// instance in the shelter.
    /// </summary>
    private static bool MayCast =>
        !Registry.IsPlayerDead
        && !Registry.IsMapChanging
        && !Registry.IsChapterWonOrBossEntering
        && Registry.Player.getCurMapId() != MapId.Shelter;

    private static V_Player_Follower_Normal HerosBody => Registry.Hero.HitBody;

    /// <summary>Casts the skill if it is of use now.</summary>
    public bool checkCastSkill(GDEPetSkillRootData skill)
    {
        // A skill against a status matches only while the hero has that status; otherwise it falls
        // to default and isn't spent.
        switch (skill.type)
        {
            case PetSkillKind.Buff:
                Bless(skill);
                return true;
            case PetSkillKind.Thaw when Registry.IsFrozen:
                return Free(BuffKind.Freeze, HerosBody.closeFreezeEffect);
            case PetSkillKind.Wake when Registry.IsStunned:
                return Free(BuffKind.Stun, HerosBody.closeDizzyEffect);
            case PetSkillKind.Hasten when Registry.IsSlowed:
                return Free(BuffKind.Slow, HerosBody.closeSlowDownEffect);
            case PetSkillKind.Cleanse when IsHeroHampered():
                HerosBody.After(CleanseDelaySeconds, HerosBody.clearAllDebuffBySkill);
                return true;
            case PetSkillKind.BreakGuards:
                BreakGuards();
                return false; // this skill stays ready after its use
            case PetSkillKind.AfflictShooters or PetSkillKind.AfflictSummoned or PetSkillKind.AfflictAll:
                return AfflictNearMonsters(skill);
            default:
                return false;
        }
    }

    /// <summary>Shows the shine of a skill.</summary>
    public void openSkillShine() =>
        Bursts.Play(Registry.PetSkillShine, Feet.Position)?.Get<Effect>().Follows = Feet;

    /// <summary>
    /// Needs curPetItem to be set. One star or more shortens a cooldown of 10 seconds to 8; further
    /// stars change nothing here.
    /// </summary>
    private float Cooldown(GDEPetSkillRootData skill) =>
        curPetItem!.PetStars > 0 ? skill.cd * CooldownWithStars : skill.cd;

    private void CastSkills()
    {
        for (int i = 0; i < SkillCount; i++)
        {
            var skill = curPetItem!.PetSkills[i];
            skill_cd_times[i] -= Clock.Delta;
            // The time is tested first, so a skill that is still cooling down has no effect. A
            // ready one that finds no use keeps counting below zero and is tried again next frame.
            if (skill_cd_times[i] > 0 || !checkCastSkill(skill))
                continue;
            skill_cd_times[i] = Cooldown(skill);
            openSkillShine();
        }
    }

    private static void Bless(GDEPetSkillRootData skill)
    {
        // The followers' meal goes to the two followers instead of the player, with a separate
        // buff object for each; an absent follower is skipped.
        if (skill.buff != BuffKey.FollowersMeal)
        {
            Registry.Player.addBuff(BuffOf(skill));
            return;
        }
        Registry.Follower?.addBuff(BuffOf(skill));
        Registry.SecondFollower?.addBuff(BuffOf(skill));
    }

    private static BuffObj BuffOf(GDEPetSkillRootData skill) => new(skill.buff, seconds: skill.value2);

    private static bool IsHeroHampered() =>
        Registry.IsSlowed || Registry.IsFrozen || Registry.IsStunned || Registry.IsInWeb || HerosBody.IsCursed;

    /// <summary>
    /// Returns true at once, so the cooldown starts at the cast, while the status ends only after
    /// the delay.
    /// </summary>
    private static bool Free(int buffKind, Action endStatus)
    {
        HerosBody.After(
            CleanseDelaySeconds,
            () =>
            {
                HerosBody.ShowCleansing();
                endStatus();
                Registry.Player.Buffs.delBuffByType(buffKind);
            }
        );
        return true;
    }
}
