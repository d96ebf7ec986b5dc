namespace EmberWilds;

/// <summary>Something that the player can search once: a locker, a coffin, a bin.</summary>
public class V_Search : SearchZone
{
    private const int LastLevelWithHint = 9;
    private static readonly (string Name, string Sound)[] Coffins =
    [
        ("coffin_1", "search_coffin_1"),
        ("coffin_2", "search_coffin_2"),
        ("coffin_3", "search_coffin_3"),
    ];

    /// <summary>The drop key of the things inside; "null" = what the area's search spots hold.</summary>
    public string dropKey = Noted.Null;

    /// <summary>The drop key of what the spot holds besides <see cref="dropKey"/>.</summary>
    public string specialDropKey = Noted.Null;

    /// <summary>The things that the map has put in, besides what chance brings: "bullet1*20".</summary>
    public string[] holds = [];

    /// <summary>Whether the spot is in the open. If not, it is found only from inside its building.</summary>
    public bool isOutRoom = true;

    /// <summary>Whether people can walk through the spot once it is searched.</summary>
    public bool isDeadCloseBox;

    /// <summary>Whether the player's chance of an instant search doesn't count for this spot.</summary>
    public bool hasCheckAutoSearch;
    public SceneObject dropPointStart;
    public SceneObject dropPointEnd;

    /// <summary>The figure that plays "search"; null for a plain prop.</summary>
    public Figure? anim;
    public SceneObject? shineAnim;
    public Drawable? searchSp;
    public SceneObject? collectShow;
    public SceneObject? itemShowTran;
    public Sprite[] childSpArr = [];
    public List<Sprite> itemShowSpArr = [];
    public int lastOrder;
    public bool isSearchEnd;
    public DropSerObj? dropSerObj;

    public bool checkAutoSearch()
    {
        float chance = hasCheckAutoSearch ? 0 : Registry.Player.InstantSearchChance;
        if (chance <= 0 || Util.rndFloat(0, 1) >= chance)
            return false;
        searchNow();
        return true;
    }

    /// <summary>Draws what the spot holds.</summary>
    public void genDropObj()
    {
        if (dropKey == Noted.Null)
            dropKey = Registry.AreaRecord?.search_drop_key ?? Noted.Null;
        dropSerObj = new DropSerObj(dropKey, Registry.Player.getCurDifficult(), specialDropKey);
        dropSerObj.Things.AddRange(holds.Select(Util.ToItemObj).OfType<CollectObj>());
    }

    public void searchNow()
    {
        isSearchEnd = true;
        ChapterTraces.Add(Object);
        if (isInSearchArea)
            Leave();
        isInSearchArea = false;
        IgnoreSearchKey();
        if (Array.Find(Coffins, coffin => Object.Name.Contains(coffin.Name)).Sound is { } sound)
            Audio_Util.Play(sound, Object);
        Open();
        genDropObj();
        if (Util.dropItem(Object, dropSerObj!) == 0)
        {
            Registry.Hud.showAlertTxt(LangUtil.getStr("未找到有用物品"), seconds: 1);
            HeroWords.RemarkOn(HeroMoment.EmptyDrawer);
        }
        else if (dropSerObj!.Things.Exists(item => item.Record.rarity >= Rarity.Purple))
            HeroWords.RemarkOn(HeroMoment.GoodFind);
        if (Registry.IsInSurvival)
            return;
        Registry.Player.Achievements.check_Achieve_search_count();
        Registry.Account.SeasonQuests?.CountDeed(PassQuestKind.Search);
        Registry.Account.OneDayContest.CountSearch();
    }

    protected override void Start()
    {
        isOutRoom &= !GroupBuildReset.Holds(Object);
        if (itemShowTran != null)
            itemShowSpArr = [.. childSpArr.OrderBy(picture => picture.Order)];
        if (!ChapterTraces.Has(Object))
            return;
        isSearchEnd = true;
        Open();
    }

    protected override void Use() => searchNow();

    protected override void Enter()
    {
        bool isOnItsSide = isOutRoom != Registry.IsInHouse;
        if (!isOnItsSide || isSearchEnd || checkAutoSearch())
            return;
        isInSearchArea = true;
        ListenForSearchKey();
        Registry.SearchSpotsInReach++;
        Registry.Hud.showBtnSearch();
        bool hasKey = !Guide.Leads(Registry.InControl);
        if (hasKey && Registry.Player.curLevel <= LastLevelWithHint && Registry.SearchHintsLeft-- > 0)
            Registry.Hud.showAlertTxt(LangUtil.getStr("按[02D014][key=e][-]搜刮物品"), seconds: 3);
    }

    /// <summary>Hides the search button, unless the player still stands at another spot.</summary>
    protected override void Leave()
    {
        Registry.SearchSpotsInReach = Math.Max(0, Registry.SearchSpotsInReach - 1);
        if (Registry.SearchSpotsInReach == 0)
            Registry.Hud.hideBtnSearch();
    }

    private void Open()
    {
        anim?.Play("search");
        shineAnim?.Active = false;
        collectShow?.Active = false;
        foreach (var zone in Object.Components.OfType<Collider>())
            zone.Enabled = false;
        if (isDeadCloseBox)
            Object.Child("box")?.Active = false;
    }
}
