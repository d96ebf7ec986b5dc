namespace EmberWilds;

public partial class V_MapService_Main
{
    private const int WarmCopies = 5;

    private static readonly Vector2 Parking = new(-20000);

    public SceneObject[] monsterPbArr = [];

    /// <summary>The map's monsters that come only when others call them.</summary>
    public SceneObject[] monsterForSpawnPbArr = [];
    public SceneObject[] monsterLittleBossPbArr = [];

    /// <summary>
    /// The monsters that replace <see cref="monsterPbArr"/>, in the same order, from the sixth and from the eleventh
    /// difficulty on.
    /// </summary>
    public SceneObject[] monstersFrom6 = [],
        monstersFrom11 = [];

    /// <summary>The elites that replace <see cref="monsterLittleBossPbArr"/>, place by place.</summary>
    public SceneObject[] elitesFrom6 = [],
        elitesFrom11 = [];

    private SceneObject[] _firstMonsters = [];

    public SceneObject? InPlaceOf(SceneObject? kind)
    {
        int place = Array.FindIndex(_firstMonsters, first => first.Name == kind?.Name);
        return place < 0 ? kind : monsterPbArr[place];
    }

    private void ChooseMonsters(int difficulty)
    {
        _firstMonsters = monsterPbArr;
        monsterPbArr = Latest(monsterPbArr, monstersFrom6, monstersFrom11);
        monsterLittleBossPbArr = Latest(monsterLittleBossPbArr, elitesFrom6, elitesFrom11);

        SceneObject[] Latest(SceneObject[] first, SceneObject[] from6, SceneObject[] from11) =>
            difficulty >= 11 && from11.Length > 0 ? from11
            : difficulty >= 6 && from6.Length > 0 ? from6
            : first;
    }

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
