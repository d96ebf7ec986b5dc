/*
 * Chooses which spirits appear and what they hold, then follows them until the door can open.
 * Progress and door use different signs: the status line counts a spirit as found when it is
 * touched, while the door waits until all spirits have switched themselves off, about a second
 * later. The door is checked on a slow beat that first comes after 20 seconds.
 */
namespace EmberWilds;

/// <summary>The graveyard: six of its spirits come out, and the door opens when the player has touched them all.</summary>
public class Map_Mu_Di_Load : Component
{
    private const int ThirdMonsterPercent = 30;

    public SceneObject[] ghost_arr = [];
    public SceneObject door;
    public bool isOpenDoor;

    private Beat _countBeat = new(realSeconds: 2, firstAfter: 20);
    /// <summary>
    /// Starts at -1, which no count can equal, so the first frame writes the status line.
    /// </summary>
    private int _spirits,
        _toldLeft = -1;

    protected override void Start()
    {
        // Spirits that are not drawn stay inactive and therefore count neither as left to find nor
        // against the door.
        Array.ForEach(ghost_arr, spirit => spirit.Active = false);
        // Two monsters are certain and a third has a chance of 30 in 100; gold comes only when the
        // visit count of the day is 1.
        int[] kinds = DrawKinds();
        var places = ClacUtil.ListRandom(
            ClacUtil.DrawDifferent(kinds.Length, least: 0, most: ghost_arr.Length - 1)
        );
        foreach (var (place, kind) in places.Zip(kinds))
        {
            // The content is set before the spirit becomes active, since one touched without it
            // would release a monster.
            ghost_arr[place].Get<Map_Ghost_One>().init(kind);
            ghost_arr[place].Active = true;
        }
        _spirits = kinds.Length;
    }

    protected override void Update()
    {
        TellProgress();
        if (!isOpenDoor && _countBeat.Tick(Clock) && !Array.Exists(ghost_arr, static spirit => spirit.Active))
            OpenDoor();
    }

    private void OpenDoor()
    {
        // isOpenDoor also ends the checks in Update, so the door is announced once.
        isOpenDoor = door.Active = true;
        WayAhead.LeadTo(door);
        Announce.Toast("墓地精灵都找到了，传送门出现在墓园中央", seconds: 6);
    }

    private void TellProgress()
    {
        int left = 0;
        foreach (var spirit in ghost_arr)
            left += spirit.Active && !spirit.Get<Map_Ghost_One>().IsTouched ? 1 : 0;
        if (left == _toldLeft)
            return;
        _toldLeft = left;
        Registry.Hud?.ShowStatusLine(
            LangUtil.getStr("找到墓地精灵: {0}/{1}", $"{_spirits - left}", $"{_spirits}")
        );
    }

    /// <summary>Draws what the spirits bring.</summary>
    private static int[] DrawKinds() =>
        [
            Map_Ghost_One.Monster,
            Map_Ghost_One.Coins,
            Map_Ghost_One.Things,
            Registry.Account.GraveyardVisitsToday == 1 ? Map_Ghost_One.Gold : Map_Ghost_One.Coins,
            Map_Ghost_One.Monster,
            Util.rndInt(0, 100) < ThirdMonsterPercent ? Map_Ghost_One.Monster : Map_Ghost_One.Things,
        ];
}
