using System.Text.Json.Nodes;

namespace EmberWilds;

// Services of the battle scene
public static partial class Util
{
    public static SceneObject getMonsterPb(Monster_All_Pb name) => NotBuilt.Yet<SceneObject>();
    public static SceneObject? getMonsterPbForBigPit(Monster_All_Pb_For_BigPit name) => NotBuilt.Yet<SceneObject>();
    public static SceneObject createOtherPlayer(JsonNode data, SceneObject parent) => NotBuilt.Yet<SceneObject>();

    /// <summary>Whether the player may go on: few enough enemies are left, and no boss.</summary>
    public static bool checkClearMonster(bool isAlert, bool isClear, int checkMin) => NotBuilt.Yet<bool>();

    public static SceneObject getTmpChild(SceneObject parent) => NotBuilt.Yet<SceneObject>();
    public static Vector2 getLivePosByFoot(SceneObject obj, Vector2 pos) => NotBuilt.Yet<Vector2>();
}
