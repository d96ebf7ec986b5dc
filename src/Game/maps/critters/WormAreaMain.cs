namespace EmberWilds;

/// <summary>Places critters of up to two kinds among groups of points, and lets them start one after another.</summary>
public class WormAreaMain : Component
{
    private const float FirstSetsOffAfter = 0.1f,
        SecondsBetween = 2;

    /// <summary>The groups of points: each object's children are its points.</summary>
    public SceneObject[] patrolGroupArr = [];
    public List<List<SceneObject>> posGroupList = [];

    public Worm_All_Pb worm1;

    public Worm_All_Pb worm2;
    public int count1,
        count2;

    /// <summary>The groups of points that the two kinds of critters use, counted from 1.</summary>
    public int useId1 = 1,
        useId2 = 1;

    private static bool IsShelter => Registry.Player.getCurMapId() == MapId.Shelter;

    public void spawnAll()
    {
        spawnOne(worm1, count1, useId1);
        spawnOne(worm2, count2, useId2);
    }

    public void spawnOne(Worm_All_Pb wormPbName, int count, int posGroupId)
    {
        for (int i = 0; i < count; i++)
        {
            var points = posGroupList[posGroupId - 1];
            var critter = World.Templates.Make(TemplateOf(wormPbName), Object)!.Get<V_Worm>();
            critter.Position = World.Chance.Pick(points).Position;
            critter.setUsePosArr(points);
            critter.ai.Enabled = false;
            critter.After(i * SecondsBetween + FirstSetsOffAfter, () => SetOff(critter));
            if (IsShelter)
                spawnPetForBaseCity(critter.Object);
        }
    }

    /// <summary>In the shelter, a girl walks about instead of critters, and a pet follows her.</summary>
    public void spawnPetForBaseCity(SceneObject girl)
    {
        var pet = World.Templates.Make("LoadPrefab/Pet/pet2", Object)!.Get<V_Pet>();
        (pet.Position, pet.followTar, pet.isPlayerPet) = (girl.Position, girl, false);
        pet.initAi(slot: 1, petOnShow: null); // it has no slot of its own, so it reads the record of the player's first pet
        pet.enablePetAi();
        pet.Object.Child("box/player_pick_box")?.Active = false;
        pet.pathAgent.StaysOnGround = pet.pathAgent.GoesAsNearAsItCan = false;
    }

    protected override void Start()
    {
        if (Registry.Player == null || (IsShelter && Registry.IsVisiting))
            return;
        foreach (var group in patrolGroupArr)
            posGroupList.Add([.. group.Subtree().Where(point => point.Name != group.Name)]);
        spawnAll();
    }

    [TemplateName]
    private static string TemplateOf(Worm_All_Pb kind) => $"LoadPrefab/Worm/{kind}_for_patrol";

    private static void SetOff(V_Worm critter)
    {
        critter.pathAgent.Enabled = critter.ai.Enabled = true;
        critter.ai.Begin();
    }
}
