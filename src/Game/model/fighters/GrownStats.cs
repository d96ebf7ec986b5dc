namespace EmberWilds;

/// <summary>Adds up the lasting bonuses of the player's collections.</summary>
public abstract partial class GrownStats : FighterStats
{
    /// <summary>How many stars a pet needs to give a share of attack, a share of defence, a share of health, and more of its main value.</summary>
    private const int AttackStar = 2,
        DefenceStar = 3,
        HealthStar = 4,
        MainStar = 5;

    public float curUpToSearchRate;

    public ref float InstantSearchChance => ref curUpToSearchRate;

    protected abstract PlayerObj Owner { get; }

    /// <summary>Adds to attack, defence or health, as <see cref="StatKind"/> numbers them.</summary>
    protected abstract void AddFlat(int stat, int value);

    private void AddFlat(int attack, int defence, int health)
    {
        AddFlat(StatKind.Attack, attack);
        AddFlat(StatKind.Defence, defence);
        AddFlat(StatKind.Health, health);
    }

    /// <summary>The order must not change, since the sums of fractions depend on it.</summary>
    protected void AddCollections()
    {
        updateBodyToolEffect();
        updatePetEffect();
        updateCoreEffect();
        updateHonorEffect();
        updateTalentEffect();
        updateScienceEffect();
        updateTitleEffect();
        updatePlayerStepEffect();
        updateKitEffect();
        updateGuildSkillEffect();
        AddMechEnhancement();
        // the growth of the followers' slots
        updateFFightBreakBaseEffect();
    }

    public abstract void updatePetEffect();

    /// <summary><paramref name="slot"/> isn't used.</summary>
    public void addOneEquipEffect(CollectObj gear, int slot = 0)
    {
        AddFlat(gear.Attack + gear.otherAtk, gear.Defence + gear.otherDef, gear.Health + gear.otherHp);
        AddItemRates(gear);
        addEpicEffect(gear.Affix1);
        addEpicEffect(gear.Affix2);
        addEpicEffect(gear.Affix3);
        addEpicEffect(gear.SuperAffix1);
        addEpicEffect(gear.SuperAffix2);
        AddSockets(gear);
        InstantSearchChance += WornStones.Sum(gear, StoneKind.InstantSearch);
        if (gear.Record.type == ItemKind.Pet)
            AddPet(gear);
    }

    private void AddPet(CollectObj pet)
    {
        foreach (var skill in pet.PetSkills)
            addPetSkillEffect(skill);
        if (pet.PetStars >= AttackStar)
            AttackShareAdded += 0.06f;
        if (pet.PetStars >= DefenceStar)
            DefenceShareAdded += 0.07f;
        if (pet.PetStars >= HealthStar)
            HealthShareAdded += 0.08f;
        if (pet.PetStars >= MainStar)
            AddToMainStat(pet);
    }

    private void AddToMainStat(CollectObj pet)
    {
        if (pet.BareAttack >= 1)
            AttackShareAdded += 0.1f;
        else if (pet.BareDefence >= 1)
            DefenceShareAdded += 0.1f;
        else if (pet.BareHealth >= 1)
            HealthShareAdded += 0.1f;
    }

    public void addPetSkillEffect(GDEPetSkillRootData? skillBase)
    {
        switch (skillBase?.type)
        {
            case PetSkillKind.Attack:
                AttackShareAdded += skillBase.value1;
                break;
            case PetSkillKind.Defence:
                DefenceShareAdded += skillBase.value1;
                break;
            case PetSkillKind.Health:
                HealthShareAdded += skillBase.value1;
                break;
        }
    }

    /// <summary>
    /// Without <paramref name="countsChances"/>, affixes for critical hits, hit rate and dodging are left out.
    /// <paramref name="eqBase"/> isn't used.
    /// </summary>
    public void addEpicEffect(
        GDEEquipEpicRootData? epicBase,
        GDEEquipRootData? eqBase = null,
        bool countsChances = true
    )
    {
        if (
            epicBase != null
            && (countsChances || epicBase.type is < AffixKind.Critical or > AffixKind.CriticalDamage)
        )
            AddAffixRate(epicBase);
    }
}
