namespace EmberWilds;

/// <summary>The player's pets follow him, fetch things for him and use skills.</summary>
public partial class V_Pet : Walker
{
    private const string StandIn = PetKey.First;

    public Pet_All_Pb prefab_Name;

    public ref Pet_All_Pb Kind => ref prefab_Name;

    public SceneObject blood;
    public ref SceneObject Middle => ref blood;

    /// <summary>The pet's slot, 1 to 4.</summary>
    public int isPet2;
    public ref int Slot => ref isPet2;

    public CollectObj? curPetItem;

    /// <summary>Whether the pet serves the player, instead of following <see cref="followTar"/>.</summary>
    public bool isPlayerPet = true;

    /// <summary>The figure that the pet follows, if somebody else owns the pet.</summary>
    public SceneObject? followTar;

    /// <summary>Whether the pet stands on show. Set this before <see cref="initAi"/>.</summary>
    public bool is_show_pet;
    public ref bool IsOnShow => ref is_show_pet;

    /// <summary>Seconds until the pet next checks whether it was left behind.</summary>
    public float checkFarFromTip = 1;

    public V_Pet() => curImgDir = V_Monster.Right;

    private bool HasOtherLook => curPetItem is { FormOfPet: > PetForm.Unchanged };

    /// <param name="petOnShow">The item of a pet on show; not used for the player's own pets.</param>
    public void initAi(int slot, CollectObj? petOnShow)
    {
        Slot = slot;
        if (IsOnShow)
        {
            curPetItem = petOnShow;
            petShowName = ShowName(petOnShow!.Record);
            return;
        }
        curPetItem = PetSlots.Item(slot) ?? new CollectObj(StandIn, 1);
        for (int i = 0; i < SkillCount; i++)
            skill_cd_times[i] = Cooldown(curPetItem.PetSkills[i]);
    }

    public void enablePetAi() => SwitchMind(true);

    public void disablePetAi() => SwitchMind(false);

    protected override void Awake()
    {
        base.Awake();
        pet_s_skill_tip = pet_s_skill_cd;
        ReadIdleActions();
    }

    protected override void Update()
    {
        if (Clock.Delta <= 0)
            return;
        checkFlipX();
        if (IsOnShow)
            TellName();
        else if (isPlayerPet)
            Serve();
    }

    private void Serve()
    {
        WatchFetch();
        if (CountDown(ref checkFarFromTip, period: 1) && IsLeftBehind)
        {
            Registry.Hero.PlacePet(Slot);
            Appear();
        }
        LeaveFinishedSkill();
        if (!MayCast)
            return;
        CastSkills();
        CastSpecialSkill();
    }
}
