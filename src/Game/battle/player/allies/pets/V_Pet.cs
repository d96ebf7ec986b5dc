namespace EmberWilds;

/// <summary>A pet. The player's follow him, fetch and cast; others stand on show in a shelter or follow somebody who lives there.</summary>
public partial class V_Pet : Walker
{
    private const string StandIn = PetKey.First;
    private const float GivesUpAfterSeconds = 10,
        FarthestFetch = 20;
    private const float NameDistance = 0.4f,
        NameRestSeconds = 3,
        NameCheckSeconds = 0.1f;

    public Pet_All_Pb prefab_Name;

    public ref Pet_All_Pb Kind => ref prefab_Name;

    /// <summary>The middle of the body.</summary>
    public SceneObject blood;

    /// <inheritdoc cref="blood"/>
    public ref SceneObject Middle => ref blood;

    /// <summary>Its slot, 1 to 4.</summary>
    public int isPet2;

    /// <inheritdoc cref="isPet2"/>
    public ref int Slot => ref isPet2;

    /// <summary>The item that it is in the bag, with its stars and skills.</summary>
    public CollectObj? curPetItem;

    /// <summary>False for the pet of somebody else, which follows <see cref="followTar"/>.</summary>
    public bool isPlayerPet = true;

    /// <summary>Whom somebody else's pet follows.</summary>
    public SceneObject? followTar;

    /// <summary>It stands on show. Set before <see cref="initAi"/>.</summary>
    public bool is_show_pet;

    /// <inheritdoc cref="is_show_pet"/>
    public ref bool IsOnShow => ref is_show_pet;
    public string petShowName = "";

    /// <summary>Seconds until it next looks whether the player stands near enough to read its name.</summary>
    public float checkShowNameTip = NameCheckSeconds;

    /// <summary>What it fetches.</summary>
    public V_Collect? tarItem;

    /// <summary>For how many seconds it has tried.</summary>
    public float pickTime;

    /// <summary>Seconds until it next looks whether it was left behind.</summary>
    public float checkFarFromTip = 1;

    public V_Pet() => curImgDir = V_Monster.Right;

    /// <summary>It has been changed into another form.</summary>
    private bool HasOtherLook => curPetItem is { FormOfPet: > PetForm.Unchanged };

    /// <param name="petOnShow">Only for a pet on show; the player's is the one in its slot.</param>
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

    /// <summary>It runs to this thing, and brings it to the player.</summary>
    public void goPickItem(V_Collect item)
    {
        if (item != tarItem)
            (tarItem, pickTime) = (item, 0);
    }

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
        if (RunsOut(ref checkFarFromTip, period: 1) && IsLeftBehind)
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

    /// <summary>No pet goes again for a thing that was out of reach.</summary>
    private void WatchFetch()
    {
        // What has been picked up may come out of its pool as another thing
        if (tarItem is not { IsSwitchedOn: true })
        {
            tarItem = null;
            return;
        }
        pickTime += Clock.Delta;
        if (
            pickTime < GivesUpAfterSeconds
            && Vector2.Distance(tarItem.Position, Feet.Position) <= FarthestFetch
        )
            return;
        Registry.ItemsToFetch?.Remove(tarItem);
        tarItem = null;
    }

    private void TellName()
    {
        if (
            !RunsOut(ref checkShowNameTip, NameCheckSeconds)
            || Util.DistanceToPlayer(Feet.Position) >= NameDistance
        )
            return;
        checkShowNameTip = NameRestSeconds;
        Registry.Hud?.showAlertTxt(petShowName, isWhite: true);
    }

    private static string ShowName(GDEItemRootData pet)
    {
        string owner = Registry.IsVisiting ? Registry.HostsName + LangUtil.getStr("的宠物: ") : "";
        return $"{Util.getColorByRarity(pet.rarity)}[{owner}{Util.QualityName(pet.rarity)} {pet.name}][-]";
    }
}
