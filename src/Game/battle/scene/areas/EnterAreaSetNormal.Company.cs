/*
 * Decides on each entry whether pet and followers come along, by isShowPet. BringCompany hands
 * over to FetchCompany or SendCompanyHome, which set AllowsCompany to match; while the player
 * drives in an area that admits company, neither runs and the flag keeps its value.
 */
namespace EmberWilds;

public partial class EnterAreaSetNormal
{
    private void BringCompany()
    {
        Announce.To(() => Registry.ShelterWindows?.TintFollowerFaces(isHere: isShowPet));
        if (!isShowPet)
            SendCompanyHome();
        else if (!Registry.IsDriving)
            FetchCompany();
    }

    private void FetchCompany()
    {
        Registry.Hero.AllowsCompany = true;
        Registry.Hero.showPet();
        Registry.Hero.ShowFollowers();
        Registry.Hero.resetPetPos();
        Registry.Hero.PlaceFollower();
        Registry.Hero.PlaceSecondFollower();
        if (!Registry.IsInMine)
            Registry.Hero.FetchOtherPlayer();
        After(seconds: 2, Registry.Hero.RestartCompany);
    }

    private static void SendCompanyHome()
    {
        Registry.Hero.AllowsCompany = false;
        Registry.Hero.hidePet();
        // With a pet and a fighting follower, both alerts are requested, this one first.
        if (Registry.Hero.FirstPetExists())
            Registry.Hud.showAlertTxt(LangUtil.getStr("宠物很疲惫，先跑回了避难所"), seconds: 4);
        Registry.Hero.HideFollowers();
        if (Registry.Hero.isHasFollowerFight())
            Registry.Hud.showAlertTxt(LangUtil.getStr("宠物和追随者很疲惫，先返回了避难所"), seconds: 4);
    }
}
