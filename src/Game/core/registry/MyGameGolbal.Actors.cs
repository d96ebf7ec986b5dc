namespace EmberWilds;

// The actors' views
public static partial class MyGameGolbal
{
    /// <summary>The player's actor.</summary>
    public static SceneObject? playerView;
    public static V_Player? playerViewJs;

    /// <summary>The four pet slots.</summary>
    public static SceneObject? curPetView;
    public static SceneObject? curPetView2;
    public static SceneObject? curPetView3;
    public static SceneObject? curPetView4;

    /// <summary>Their components.</summary>
    public static V_Pet? curPetViewJs;
    public static V_Pet? curPetViewJs2;
    public static V_Pet? curPetViewJs3;
    public static V_Pet? curPetViewJs4;

    /// <summary>The two fighting-follower slots.</summary>
    public static SceneObject? curFollowerFightView;
    public static SceneObject? curFollowerFightView_2;

    /// <summary>Their components.</summary>
    public static V_FollowerFight? curFollowerFightViewJs;
    public static V_FollowerFight? curFollowerFightViewJs_2;

    /// <summary>The survivor that follows the player.</summary>
    public static V_Follower? curFollowerJs;

    /// <summary>Another player's avatar.</summary>
    public static SceneObject? curOtherPlayerView;
    public static V_OtherPlayer? curOtherPlayerJs;

    /// <summary>The car being driven.</summary>
    public static playerDriveCar? curDrive;
}
