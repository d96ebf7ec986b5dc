namespace EmberWilds;

/// <summary>Sums what the player's collections give for good. The player's stats and the power rating both begin with it.</summary>
public abstract partial class GrownStats : FighterStats
{
    /// <summary>Stars from which a pet gives its shares.</summary>
    private const int AttackStar = 2,
        DefenceStar = 3,
        HealthStar = 4,
        MainStar = 5;

    /// <summary>Chance that a search ends at once.</summary>
    public float curUpToSearchRate;

    /// <inheritdoc cref="curUpToSearchRate"/>
    public ref float InstantSearchChance => ref curUpToSearchRate;

    /// <summary>Whose collections are read.</summary>
    protected abstract PlayerObj Owner { get; }

    /// <summary>Adds to attack, defence or health, as <see cref="StatKind"/> numbers them; other stats take nothing.</summary>
    protected abstract void AddFlat(int stat, int value);

    private void AddFlat(int attack, int defence, int health)
    {
        AddFlat(StatKind.Attack, attack);
        AddFlat(StatKind.Defence, defence);
        AddFlat(StatKind.Health, health);
    }

    /// <summary>Everything that is owned but not worn as gear, in an order that keeps sums of fractions the same.</summary>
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
        // Of the followers' slots
        updateFFightBreakBaseEffect();
    }

    public abstract void updatePetEffect();

    // Gear

    /// <summary>Adds one thing that is worn, or a pet in its slot, as its values stand. <paramref name="slot"/>: its slot; the sums don't depend on it.</summary>
    public void addOneEquipEffect(CollectObj gear, int slot = 0)
    {
        // The other… values are for scripts: the game itself leaves them at 0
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

    /// <summary><paramref name="countsChances"/> lets affixes through that raise a chance of the fighter; <paramref name="eqBase"/> changes nothing.</summary>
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
