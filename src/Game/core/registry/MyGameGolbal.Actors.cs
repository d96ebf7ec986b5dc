namespace EmberWilds;

// The actors' views
public static partial class MyGameGolbal
{
    /// <summary>The player's hero as an object of the scene.</summary>
    public static SceneObject? playerView;

    /// <summary>The component that makes <see cref="HeroObject"/> the hero: how he moves, fights and looks.</summary>
    public static V_Player playerViewJs = null!;

    /// <summary>The first of up to four pets at the hero's side, as an object of the scene.</summary>
    public static SceneObject? curPetView;

    /// <summary>The second pet, as an object of the scene.</summary>
    public static SceneObject? curPetView2;

    /// <summary>The third pet, as an object of the scene.</summary>
    public static SceneObject? curPetView3;

    /// <summary>The fourth pet, as an object of the scene.</summary>
    public static SceneObject? curPetView4;

    /// <summary>The component of the first pet.</summary>
    public static V_Pet? curPetViewJs;

    /// <summary>The component of the second pet.</summary>
    public static V_Pet? curPetViewJs2;

    /// <summary>The component of the third pet.</summary>
    public static V_Pet? curPetViewJs3;

    /// <summary>The component of the fourth pet.</summary>
    public static V_Pet? curPetViewJs4;

    /// <summary>The follower who fights in the first slot, as an object of the scene.</summary>
    public static SceneObject? curFollowerFightView;

    /// <summary>The follower who fights in the second slot, as an object of the scene.</summary>
    public static SceneObject? curFollowerFightView_2;

    /// <summary>The component of the follower in the first slot.</summary>
    public static V_FollowerFight? curFollowerFightViewJs;

    /// <summary>The component of the follower in the second slot.</summary>
    public static V_FollowerFight? curFollowerFightViewJs_2;

    /// <summary>The rescued survivor whom the player leads to safety.</summary>
    public static V_Follower? curFollowerJs;

    /// <summary>Another player's hero, who fights at the player's side, as an object of the scene.</summary>
    public static SceneObject? curOtherPlayerView;

    /// <summary>The component of <see cref="curOtherPlayerView"/>.</summary>
    public static V_OtherPlayer? curOtherPlayerJs;

    /// <summary>The car that the player drives.</summary>
    public static playerDriveCar? curDrive;
}
