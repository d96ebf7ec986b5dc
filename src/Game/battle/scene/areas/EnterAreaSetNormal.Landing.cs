/*
 * Puts the player at the right spot once an area is open. RestoreSavePoint goes first and brings
 * him back to a saved point; Land follows and, if NextLanding yields a valid point, overrides that
 * position.
 */
namespace EmberWilds;

public partial class EnterAreaSetNormal
{
    public bool isRndLivePoint;
    public SceneObject[] relivePointArr = [];
    public SceneObject[] curAreaSavePointArr = [];

    public void goToSPoint(int point)
    {
        CameraRig.JumpToPlayer();
        Registry.Hero.setPlayerPos(relivePointArr[point].Position, PetPlacement);
    }

    /// <param name="comesOnFoot">
    /// Whether the player walks in from another area. If so, the saved point is one of that other area.
    /// </param>
    private void RestoreSavePoint(bool comesOnFoot)
    {
        var points = curAreaSavePointArr.Select(point => point.Get<SavePoint>()).ToList();
        points.ForEach(point => point.closeBox());
        int saved = Registry.Player.getCurAreaSavePointId();
        // The saved number counts the points of the area he left, so here it would pick an
        // unrelated one.
        if (saved > 0 && comesOnFoot)
            Registry.Player.setCurAreaSavePointId(SavePoint.StartOfArea);
        // Numbers count from 1: with two points, 2 picks points[1], while 3 leaves the player
        // where he is.
        if (saved <= 0 || comesOnFoot || saved > points.Count)
            return;
        GoOnFrom(points[saved - 1]);
        // SaveArrival has just saved the start of the area, so the restored point has to be saved
        // again.
        SavePoint.SaveProgress(saved);
    }

    private void GoOnFrom(SavePoint restored)
    {
        CameraRig.JumpToPlayer(lagAfterwards: CameraRig.CloseLagSeconds);
        Registry.Hero.setPlayerPos(restored.Position, PetPlacement);
        restored.enabledBox();
        restored.enabledWayArrow();
        restored.SkipWonFights();
        if (restored.Object.Child("carRelivePoint") is { } parking)
            specialObj1?.Position = parking.Position;
    }

    private void Land()
    {
        // Without a landing this is null, and the comparison with null below is false, so the
        // player isn't moved.
        int? point = Landing.PointOf(Registry.Player.getCurMapId(), Registry.NextLanding);
        if (point < relivePointArr.Length)
            goToSPoint(point.Value);
        // A landing is used up by one entry, or the next area would apply it too.
        Registry.NextLanding = Landing.None;
    }
}
