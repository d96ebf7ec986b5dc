namespace EmberWilds;

/// <summary>Shows lines of text that run across a band of the screen from right to left, each in one of five lanes.</summary>
public partial class V_Barrage_UI : Component
{
    private const int Lanes = 5,
        LaneHeight = 50,
        MostInLane = 50;
    private const float FastestCrossing = 8,
        SlowestCrossing = 12,
        SecondsBetweenLines = 0.5f;

    public SceneObject uiBarragePb;

    public SceneObject leftTop,
        rightTop;

    public SceneObject parentTs;

    /// <summary>The key is the lane's y coordinate.</summary>
    public Dictionary<int, List<UI_BarrageItem>> showBarrage = [];

    public List<UI_BarrageItem> poolBarrage = [];

    /// <summary>The y coordinates of the lanes, from the top one on.</summary>
    public List<int> allPositionYKey = [];

    /// <summary>The seconds that a line takes from edge to edge. The key is the y coordinate of its lane.</summary>
    public Dictionary<int, float> barrageSpeed = [];

    /// <param name="runner">The component that runs the routine.</param>
    public void ShowBarrage(Component runner, IReadOnlyList<string> texts) =>
        World.Routines.Run(runner, IPlayBarrage(texts));

    public void ShowBarrage(string text) => getOneBarrage().StartBarrage($"[FF3A00FF]{text}[-]");

    protected override void Awake()
    {
        Registry.RunningLines = this;
        int top = (int)MathF.Floor(rightTop.LocalPosition.Y);
        for (int lane = 1; lane <= Lanes; lane++)
        {
            int y = top - lane * LaneHeight;
            allPositionYKey.Add(y);
            barrageSpeed[y] = Util.rndFloat(FastestCrossing, SlowestCrossing);
        }
    }

    private IEnumerator<float> IPlayBarrage(IReadOnlyList<string> texts)
    {
        foreach (string text in texts)
        {
            getOneBarrage().StartBarrage(text);
            yield return SecondsBetweenLines;
        }
    }

    private UI_BarrageItem getOneBarrage()
    {
        var line = poolBarrage.Count > 0 ? poolBarrage[0] : uiBarragePb.Clone(parentTs).Get<UI_BarrageItem>();
        poolBarrage.Remove(line);
        int y = getKeyY(),
            x = getPositionX(y),
            end = (int)leftTop.LocalPosition.X;
        float crossings = (x - end) / (rightTop.LocalPosition.X - end);
        line.Init(x, y, end, crossings * barrageSpeed[y], RemoveBarrage);
        if (!showBarrage.TryGetValue(y, out var lane))
            showBarrage[y] = lane = [];
        lane.Add(line);
        return line;
    }

    private int getKeyY()
    {
        int[] unused = [.. allPositionYKey.Where(y => !showBarrage.ContainsKey(y))];
        if (unused.Length > 0)
            return World.Chance.Pick(unused);
        var (emptiest, lines) = showBarrage.MinBy(lane => lane.Value.Count);
        return lines.Count < MostInLane ? emptiest : allPositionYKey[0];
    }

    private int getPositionX(int y)
    {
        int edge = (int)rightTop.LocalPosition.X + Util.rndInt(2, 5);
        return showBarrage.TryGetValue(y, out var lane) && lane.Count > 0
            ? Math.Max(edge, lane[^1].GetNextPositionX())
            : edge + Util.rndInt(5, 10);
    }

    private void RemoveBarrage(UI_BarrageItem line)
    {
        showBarrage[line.yKey].Remove(line);
        poolBarrage.Add(line);
    }
}
