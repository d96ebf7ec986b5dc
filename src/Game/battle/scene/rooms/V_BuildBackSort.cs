namespace EmberWilds;

/// <summary>The strip behind a tall building. Whoever stands in it is drawn behind the building.</summary>
public class V_BuildBackSort : Component
{
    private const int BelowBuilding = 20,
        Gap = 3;
    private const float FadeSeconds = 0.5f;

    /// <summary>The building's picture.</summary>
    public Drawable? sp;

    /// <summary>Whether the building fades to <see cref="opacity"/> while the player is behind it.</summary>
    public bool isHideMy;
    public float opacity = 0.6f;

    /// <summary>Whether the strip decides the drawing order of everybody in it.</summary>
    public bool isSortElem = true;
    public SceneObject[] inAreaLittleArr = [];

    /// <summary>Everybody and everything that stands in the strip now.</summary>
    public List<SortLiveUtil> myAreaLiveArr = [];

    public void reset()
    {
        clearMyChild();
        foreach (var prop in inAreaLittleArr.Where(prop => prop.Exists))
            Take(prop.Get<SortLiveUtil>());
    }

    public void clearMyChild()
    {
        myAreaLiveArr.ForEach(live => live.removeOneBack(Object));
        myAreaLiveArr.Clear();
    }

    /// <summary>Sets the drawing order of everybody in the strip.</summary>
    public void updateChildShow()
    {
        if (sp == null)
            return;
        myAreaLiveArr.Sort(static (a, b) => b.SortY.CompareTo(a.SortY));
        int order = sp.Order - BelowBuilding;
        for (int i = myAreaLiveArr.Count - 1; i >= 0; i--)
        {
            var live = myAreaLiveArr[i];
            if (!live.Exists || !live.inBuildBackArr.Contains(Object) || IsCorpse(live))
                myAreaLiveArr.RemoveAt(i);
            else if (live.IsSwitchedOn && live.isMinBack(Object) == SortLiveUtil.BehindThis)
            {
                Util.updateOrderBySort(live, order);
                order -= Gap;
            }
        }
    }

    protected override void Awake()
    {
        sp ??= Object.Parent?.Child("img")?.Find<Drawable>() ?? Object.FindInParents<Drawable>();
        reset();
        // the strip is reset when the player dies
        Registry.Hero?.registGameOverForVBuildBack(this);
    }

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (Visitor(other, alpha: opacity) is { } live && !IsCorpse(live))
            Take(live);
    }

    protected override void OnTriggerExit(Collider mine, Collider other)
    {
        if (Visitor(other, alpha: 1) is { } live && myAreaLiveArr.Remove(live))
            live.removeOneBack(Object);
    }

    private SortLiveUtil? Visitor(Collider other, float alpha)
    {
        if (Registry.IsPlayerDead || sp == null)
            return null;
        string tag = other.Object.Tag;
        if (tag == "player_tag" && isHideMy)
            World.Tweens.Fade(sp, alpha, FadeSeconds);
        if (!isSortElem || tag is not ("player_tag" or "monster_tag" or "pet_tag" or "worm_tag"))
            return null;
        var live = other.Object.FindInParents<SortLiveUtil>();
        bool isIndoors = live?.vMonster is { isInRoom: true } && Object.Tag == "out_build_tag";
        return isIndoors ? null : live;
    }

    private void Take(SortLiveUtil live)
    {
        if (myAreaLiveArr.Contains(live))
            return;
        myAreaLiveArr.Add(live);
        live.addNewBack(Object);
    }

    private static bool IsCorpse(SortLiveUtil live) =>
        live.vMonster is { isDead: true, isDeadAnimPlayOver: true };
}
