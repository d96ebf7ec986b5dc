namespace EmberWilds;

// Which monsters live on the map
public partial class V_MapService_Main
{
    private const int WarmCopies = 5;

    private static readonly Vector2 Parking = new(-20000);

    /// <summary>The map's ordinary monsters.</summary>
    public SceneObject[] monsterPbArr = [];

    /// <summary>The map's monsters that only others call.</summary>
    public SceneObject[] monsterForSpawnPbArr = [];

    /// <summary>The map's elites.</summary>
    public SceneObject[] monsterLittleBossPbArr = [];

    /// <summary>Makes the monsters ahead, so that no wave has to do it in mid-fight. Each goes back to its pool as soon as it starts.</summary>
    private void WarmPools()
    {
        // Flowers have no pool: each is made when its bud opens
        foreach (var template in monsterPbArr.Where(template => template.Name != "flower"))
            for (int i = 0; i < WarmCopies; i++)
            {
                var copy = UltimatePool.spawn(template, isNewCopy: true)!;
                copy.Get<V_Monster>().isUseLoad = true;
                copy.Position = Parking;
            }
    }
}
