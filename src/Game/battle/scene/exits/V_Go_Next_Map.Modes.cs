/*
 * Runs the exit's work in each frame and the rules for leaving the maze, the limit challenge, a
 * secret realm and the archery floors. Update retries a departure that waits for talk and
 * refreshes the distance line, while go_next_map and ClearExit pick the method for the current
 * mode. The Leave methods ask Util.ClearArea first and stop if it refuses.
 */
namespace EmberWilds;

public partial class V_Go_Next_Map
{
    private const int LastStreet = LimitChallenge.Streets;

    public float checkFarTip;

    private int _toldDistance = -1;

    protected override void Update()
    {
        base.Update();
        // HearsOut sets _isWaiting. Trying again in each frame lets the player go once the talk
        // ends, even if he has already stepped past the exit.
        if (_isWaiting && (IsPlayerHere || HasWalkedPast()))
            TryToPass();
        // The countdown stands last in the condition, so it runs only in the limit challenge and
        // rests during a map change.
        if (!Registry.IsInLimitChallenge || Registry.IsMapChanging || (checkFarTip -= Clock.RealDelta) > 0)
            return;
        checkFarTip = 0.1f;
        TellDistance();
    }

    private void TellDistance()
    {
        int distance = (int)Util.DistanceToPlayer(Position);
        // Fractions are cut off, so 7.9 and 7.2 metres both read 7 and the line isn't written
        // again. The starting value of -1 lets the first distance through, even 0.
        if (distance == _toldDistance)
            return;
        _toldDistance = distance;
        string text =
            Registry.LimitChallengeStreet == LastStreet
                ? "街区{0}/12，距终点{1}米"
                : "街区{0}/12，距下1个街区{1}米";
        Registry.Hud.ShowStatusLine(LangUtil.getStr(text, $"{Registry.LimitChallengeStreet}", $"{distance}"));
    }

    /// <summary>Leads from the <see cref="MapId.SecondMaze"/> into the <see cref="MapId.DarkMaze"/>.</summary>
    private void LeaveMaze()
    {
        if (!Util.ClearArea(TooManyMonsters, removesLastMonsters: false))
            return;
        Audio_Util.stopAllMoveSound();
        Registry.Player.setCurDifficult(Difficulty.Hard);
        Registry.Player.setCurMapId(MapId.DarkMaze);
        // Leave would put the player at the start of area0. This way leads to area2 and save point
        // 1, so it sets the record itself before loading.
        Registry.Player.setCurAreaId(Player_in_area_id.area2, isSaveNow: false);
        Registry.Player.setCurAreaSavePointId(id: 1);
        Registry.Hero.ResetForNextMap();
        Registry.MainScene!.loadMainMap(go_map_id);
    }

    private void LeaveStreet()
    {
        if (!Util.ClearArea(TooManyMonsters))
            return;
        if (Registry.LimitChallengeStreet != LastStreet)
        {
            Announce.To(() => Registry.Hud.openBuffChoose(isAtStart: false));
            return;
        }
        // No celebration is passed, so the journey starts at once and the result is shown after
        // that call.
        GoTo(MapId.Camp, Landing.AtLimitChallenge);
        int seconds = (int)(Clock.Now - Registry.RewardWindows.LimitOrRescueSince);
        if (RunTime.IsRanked(seconds))
            MyHttpUtil.updateJiXianTimeForRank(seconds);
        if (RunTime.Beats(seconds, Registry.Account.BestLimitChallengeSeconds))
        {
            Registry.Account.BestLimitChallengeSeconds = seconds;
            SaveUtil.SaveLimitChallenge();
        }
        Registry.Hud.HideStatusLine();
        Registry.Hud.HideTopWarning();
        Registry.Hud.ShowResult(ResultBanner.LimitChallenge, ClacUtil.DurationText(seconds));
    }

    /// <summary>The same for a secret realm, where the player must also have opened the box.</summary>
    private bool ClearExitOfRealm()
    {
        const int AnyOrdinaryOnes = 9999;
        // The box is demanded only once the area counts as clear, so its hint doesn't appear
        // before that.
        return Util.ClearArea(AnyOrdinaryOnes) && DemandOpenBox();
    }

    /// <summary>Tells the player to open the box first. Returns true when he has.</summary>
    private bool DemandOpenBox()
    {
        // An exit without a box counts as not shut and lets the player through.
        if (IsBoxShut)
            Registry.Hud.showAlertTxt(LangUtil.getStr("开启物资箱后可继续前进"));
        return !IsBoxShut;
    }

    private static void LeaveArcheryFloor()
    {
        const int twoMonsters = 2;
        // Two living monsters hold the player back, a single one doesn't.
        if (!Util.ClearArea(twoMonsters))
            return;
        Registry.Hud.ShowStatusLine(ArcheryFloors.Title);
        if (Registry.ArcheryFloor < ArcheryFloors.Last)
            ArcheryFloors.GoUp();
        else
            ArcheryFloors.Finish();
    }
}
