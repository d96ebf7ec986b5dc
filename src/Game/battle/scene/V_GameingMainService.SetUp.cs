/*
 * Publishes the scene's objects through the static Registry, where other classes find them, and
 * sets up the camera. Awake calls these methods, and SharePlayer has to run before SetUpCamera,
 * which reads the hero and the list of monsters from the registry.
 */
namespace EmberWilds;

public partial class V_GameingMainService
{
    private const string FirstFilm = "GuideFirstMovie";

    private void SharePlayer()
    {
        Registry.HeroObject = player;
        Registry.Hero = player.Get<V_Player>();
        Registry.HeroParent = player.Parent;
        // The registry is static and outlives the scene, so new lists keep targets and items of an
        // earlier scene out of this one.
        Registry.MonstersInReach = [];
        Registry.PropsInReach = [];
        Registry.ItemsToFetch = [];
        Registry.DroppedBuffs = [];
    }

    private void ShareInterface()
    {
        var hud = GarbageBreak.During(World.Interface.Layouts.Owner<V_Gameing_UI_Root>); // this builds all windows
        hud.CoverFirstFrame();
        Registry.ui_root = World.Interface.Root;
        Registry.StickOnScreen = hud.StickHolder;
        Registry.BlackCover = hud.gameStartBlack;
        Registry.BlackCoverFade = hud.gameStartBlack.Object.Get<AttachedTween>();
        Registry.FloatingNumber = uiTextDamage;
        Registry.FloatingNumbers = ultimateTextDamageManager;
    }

    private void SetUpCamera()
    {
        var camera = Registry.mainCamera = Registry.proCam2d = World.Camera;
        camera.HalfHeight = CameraRig.HalfHeightOnFoot;
        camera.Target = Registry.Hero.Darkness;
        camera.SeenThroughWalls = Registry.Hero.Object;
        camera.AlsoSeenThroughWalls = Registry.MonstersInReach!;
        camera.LagSeconds = new(CameraRig.CalmLagSeconds);
        camera.RoomAboveTarget = CameraRig.Headroom;
        camera.Follows = true;

        // The opening film is needed only at the very start, in area 0 of the first chapter;
        // anywhere else its object is removed.
        if (!IsFirstPlay)
            mainCamera.Child(FirstFilm)?.Destroy();
    }

    private static bool IsFirstPlay =>
        Registry.Player.getCurMapId() == MapId.FirstChapter
        && Registry.Player.getCurAreaId() == Player_in_area_id.area0;
}
