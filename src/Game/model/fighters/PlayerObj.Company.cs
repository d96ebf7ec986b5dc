/*
 * Brings up to two followers and another player's avatar to the player's side. For both slots the
 * path is the same: save the follower who leaves, store the new key, build the FollowerFightObj,
 * register it, let the hero create its body, then recompute stats and announce the change in
 * power. A follower who is down is only assigned, without a body. Nothing happens unless there is
 * a hero who allows company.
 */
using System.Text.Json.Nodes;

namespace EmberWilds;

public partial class PlayerObj
{
    private const int FirstSlot = 1,
        SecondSlot = 2;
    /// <summary>
    /// In order of preference: SecondChoice takes the first who is unlocked and not in the first
    /// slot.
    /// </summary>
    private static readonly FollowerFight_All_Pb[] SecondChoices =
    [
        FollowerFight_All_Pb.Girl_Hunter,
        FollowerFight_All_Pb.Farmer,
        FollowerFight_All_Pb.Cowboy,
    ];

    /// <summary>
    /// True also proves that Registry.Hero isn't null, which is why the methods below use it
    /// without a check after this test.
    /// </summary>
    private static bool IsCompanyAllowed => Registry.Hero is { AllowsCompany: true };

    /// <summary>Puts a follower into the first slot; "" = the saved one. With <paramref name="evenIfDown"/> he also comes if he is down.</summary>
    public void initFollowerFight(string followerKey, bool evenIfDown = true)
    {
        if (!IsCompanyAllowed)
            return;
        // LoadFollowerKey has to come first: it makes the record into which SaveFollowerKey writes
        string key = SaveUtil.LoadFollowerKey();
        if (followerKey.Length > 0)
        {
            SaveUtil.saveCurFollowerFightInfo(FirstSlot); // the last small hits on the follower who leaves aren't saved yet
            SaveUtil.SaveFollowerKey(key = followerKey);
        }
        // A key that names no follower, such as an empty one, skips the slot, but the other
        // followers are still built below.
        if (IsFollower(key, out var name))
        {
            var hud = Registry.ShelterWindows;
            Announce.To(() => hud?.ShowFirstFollower(name));
            // With evenIfDown the saved health isn't even read.
            bool isUp = evenIfDown || !IsDown(SaveUtil.getFollowerFightInfo(name));
            if (isUp)
                Announce.To(() => hud?.ShowFirstFollowerFit());
            else
                Announce.To(() => hud?.ShowFirstFollowerDown());
            // The assigned follower is set even if he is down, while Registry.Follower changes
            // only for one who is up.
            var follower = Registry.AssignedFollower = new FollowerFightObj(name);
            if (follower.HasTalentToChoose)
                Announce.To(() => hud?.MarkFirstFollower());
            if (isUp)
            {
                Registry.Follower = follower;
                Registry.Hero.createFollowerFight(key);
            }
            // The stats come first, because updatePowerNow compares the present PowerRating with
            // the one last announced.
            ComputeStatsKeepingFullHealth();
            updatePowerNow();
            SaveUtil.saveCurFollowerFightInfo(FirstSlot);
        }
        EquipTheOthers(key);
    }

    /// <inheritdoc cref="initFollowerFight"/>
    public void BringFirstFollower(string followerKey, bool evenIfDown = true) =>
        initFollowerFight(followerKey, evenIfDown);

    /// <summary>
    /// Unlike the first slot, this one fills itself: with no key given and none saved, it stores
    /// the pick of SecondChoice. If that is empty too, nobody comes.
    /// </summary>
    public void initFollowerFight2(string followerKey, bool evenIfDown)
    {
        if (!IsCompanyAllowed)
            return;
        if (followerKey.Length > 0)
        {
            // Must run before the new key is stored, while the slot still belongs to the follower
            // who leaves.
            SaveUtil.saveCurFollowerFightInfo(SecondSlot);
            SaveUtil.SaveSecondFollowerKey(followerKey);
        }
        else if (SaveUtil.LoadSecondFollowerKey().Length == 0)
            SaveUtil.SaveSecondFollowerKey(SecondChoice());
        // Reading the key back covers all three cases: given, already saved or just chosen.
        string key = SaveUtil.LoadSecondFollowerKey();
        if (IsFollower(key, out var name))
        {
            var hud = Registry.ShelterWindows;
            Announce.To(() => hud?.ShowSecondFollower(name));
            bool isUp = evenIfDown || !IsDown(SaveUtil.getFollowerFightInfo2(name));
            if (isUp)
                Announce.To(() => hud?.ShowSecondFollowerFit());
            else
                Announce.To(() => hud?.ShowSecondFollowerDown());
            var follower = Registry.AssignedSecondFollower = new FollowerFightObj(name, isSecond: true);
            if (follower.HasTalentToChoose)
                Announce.To(() => hud?.MarkSecondFollower());
            if (isUp)
            {
                Registry.SecondFollower = follower;
                Registry.Hero.createFollowerFight2(key);
            }
            ComputeStatsKeepingFullHealth();
            updatePowerNow();
            SaveUtil.saveCurFollowerFightInfo(SecondSlot);
        }
        EquipTheOthers(key);
    }

    public void BringSecondFollower(string followerKey, bool evenIfDown) =>
        initFollowerFight2(followerKey, evenIfDown);

    /// <summary>
    /// TryParse also accepts plain numbers, so "999" would pass without IsDefined, which rejects
    /// values that no follower has.
    /// </summary>
    private static bool IsFollower(string key, out FollowerFight_All_Pb name) =>
        Enum.TryParse(key, out name) && Enum.IsDefined(name);

    /// <param name="saved">The follower's record. Its second field is his health.</param>
    private static bool IsDown(string[] saved) => saved.ElementAtOrDefault(1) == "0";

    /// <summary>
    /// If Girl_Hunter holds the first slot, the answer is Farmer when unlocked, else Cowboy when
    /// unlocked, else "".
    /// </summary>
    private static string SecondChoice()
    {
        string first = SaveUtil.LoadFollowerKey();
        foreach (var choice in SecondChoices)
        {
            string name = choice.ToString();
            if (name != first && SaveUtil.HasUnlockedFollower(name))
                return name;
        }
        return "";
    }

    /// <summary>
    /// The new objects aren't kept; they are built only for what their constructor does. The
    /// follower in the slot is left out because the caller has handled him.
    /// </summary>
    private static void EquipTheOthers(string inSlot)
    {
        foreach (string key in SaveUtil.getAllFollowerFightId().Split(','))
        {
            if (key != Noted.Null && key != inSlot && IsFollower(key, out var name))
                _ = new FollowerFightObj(name);
        }
    }

    /// <param name="look">The look in which the avatar was chosen; null = a random one.</param>
    public void initOtherPlayer(JsonNode profile, int? look = null, int coat = 1)
    {
        if (!IsCompanyAllowed)
            return;
        // The avatar is registered before the hero is asked to create its body, as
        // createOtherPlayer gets no argument.
        Registry.OtherPlayer = new OtherPlayerObj(profile)
        {
            Look = look ?? V_OtherPlayer.DrawLook(),
            Coat = coat,
        };
        Registry.Hero.createOtherPlayer();
    }

    /// <summary>
    /// Shows the change in power since the last announcement: from 1200 to 1350 the HUD gets 1200
    /// and 150. A rating of 0 is noted but not shown, and the next change then counts from 0.
    /// </summary>
    public void updatePowerNow()
    {
        int before = AnnouncedPower;
        if (PowerRating == before)
            return;
        AnnouncedPower = PowerRating;
        if (PowerRating != 0)
            Registry.Hud?.showNormalATKChange(before, PowerRating - before);
    }
}
