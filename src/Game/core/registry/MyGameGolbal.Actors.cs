namespace EmberWilds;

// The actors' views
public static partial class MyGameGolbal
{
    /// <summary>The player's actor.</summary>
    public static SceneObject? playerView;

    /// <summary>Its component.</summary>
    public static V_Player? playerViewJs;

    /// <summary>The first pet, as an object.</summary>
    public static SceneObject? curPetView;

    /// <summary>The second pet.</summary>
    public static SceneObject? curPetView2;

    /// <summary>The third pet.</summary>
    public static SceneObject? curPetView3;

    /// <summary>The fourth pet.</summary>
    public static SceneObject? curPetView4;

    /// <summary>The first pet, as a component.</summary>
    public static V_Pet? curPetViewJs;

    /// <summary>The second.</summary>
    public static V_Pet? curPetViewJs2;

    /// <summary>The third.</summary>
    public static V_Pet? curPetViewJs3;

    /// <summary>The fourth.</summary>
    public static V_Pet? curPetViewJs4;

    /// <summary>The first fighting follower, as an object.</summary>
    public static SceneObject? curFollowerFightView;

    /// <summary>The second.</summary>
    public static SceneObject? curFollowerFightView_2;

    /// <summary>The first fighting follower, as a component.</summary>
    public static V_FollowerFight? curFollowerFightViewJs;

    /// <summary>The second.</summary>
    public static V_FollowerFight? curFollowerFightViewJs_2;

    /// <summary>The survivor that follows the player.</summary>
    public static V_Follower? curFollowerJs;

    /// <summary>Another player's avatar.</summary>
    public static SceneObject? curOtherPlayerView;

    /// <summary>Its component.</summary>
    public static V_OtherPlayer? curOtherPlayerJs;

    /// <summary>The car being driven.</summary>
    public static playerDriveCar? curDrive;
}
