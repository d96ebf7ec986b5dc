namespace EmberWilds;

// The hero, his pets and his companions on the map
public static partial class MyGameGolbal
{
    /// <summary>The player's hero as an object of the scene.</summary>
    public static SceneObject? playerView;

    /// <inheritdoc cref="playerView"/>
    public static ref SceneObject? HeroObject => ref playerView;

    /// <summary>The component that makes <see cref="HeroObject"/> the hero: how he moves, fights and looks. Null on the title screen.</summary>
    public static V_Player playerViewJs = null!;

    /// <inheritdoc cref="playerViewJs"/>
    public static ref V_Player Hero => ref playerViewJs;

    /// <summary>The first of up to four pets at the hero's side, as an object of the scene.</summary>
    public static SceneObject? curPetView;

    /// <inheritdoc cref="curPetView"/>
    public static ref SceneObject? PetObject => ref curPetView;

    /// <summary>The second pet, as an object of the scene.</summary>
    public static SceneObject? curPetView2;

    /// <inheritdoc cref="curPetView2"/>
    public static ref SceneObject? SecondPetObject => ref curPetView2;

    /// <summary>The third pet, as an object of the scene.</summary>
    public static SceneObject? curPetView3;

    /// <inheritdoc cref="curPetView3"/>
    public static ref SceneObject? ThirdPetObject => ref curPetView3;

    /// <summary>The fourth pet, as an object of the scene.</summary>
    public static SceneObject? curPetView4;

    /// <inheritdoc cref="curPetView4"/>
    public static ref SceneObject? FourthPetObject => ref curPetView4;

    /// <summary>The component of the first pet.</summary>
    public static V_Pet? curPetViewJs;

    /// <inheritdoc cref="curPetViewJs"/>
    public static ref V_Pet? PetActor => ref curPetViewJs;

    /// <summary>The component of the second pet.</summary>
    public static V_Pet? curPetViewJs2;

    /// <inheritdoc cref="curPetViewJs2"/>
    public static ref V_Pet? SecondPetActor => ref curPetViewJs2;

    /// <summary>The component of the third pet.</summary>
    public static V_Pet? curPetViewJs3;

    /// <inheritdoc cref="curPetViewJs3"/>
    public static ref V_Pet? ThirdPetActor => ref curPetViewJs3;

    /// <summary>The component of the fourth pet.</summary>
    public static V_Pet? curPetViewJs4;

    /// <inheritdoc cref="curPetViewJs4"/>
    public static ref V_Pet? FourthPetActor => ref curPetViewJs4;

    /// <summary>The follower who fights in the first slot, as an object of the scene.</summary>
    public static SceneObject? curFollowerFightView;

    /// <inheritdoc cref="curFollowerFightView"/>
    public static ref SceneObject? FollowerObject => ref curFollowerFightView;

    /// <summary>The follower who fights in the second slot, as an object of the scene.</summary>
    public static SceneObject? curFollowerFightView_2;

    /// <inheritdoc cref="curFollowerFightView_2"/>
    public static ref SceneObject? SecondFollowerObject => ref curFollowerFightView_2;

    /// <summary>The component of the follower in the first slot.</summary>
    public static V_FollowerFight? curFollowerFightViewJs;

    /// <inheritdoc cref="curFollowerFightViewJs"/>
    public static ref V_FollowerFight? FollowerActor => ref curFollowerFightViewJs;

    /// <summary>The component of the follower in the second slot.</summary>
    public static V_FollowerFight? curFollowerFightViewJs_2;

    /// <inheritdoc cref="curFollowerFightViewJs_2"/>
    public static ref V_FollowerFight? SecondFollowerActor => ref curFollowerFightViewJs_2;

    /// <summary>The rescued survivor whom the player leads to safety.</summary>
    public static V_Follower? curFollowerJs;

    /// <inheritdoc cref="curFollowerJs"/>
    public static ref V_Follower? EscortedSurvivor => ref curFollowerJs;

    /// <summary>Another player's hero, who fights at the player's side, as an object of the scene.</summary>
    public static SceneObject? curOtherPlayerView;

    /// <inheritdoc cref="curOtherPlayerView"/>
    public static ref SceneObject? OtherPlayerObject => ref curOtherPlayerView;

    /// <summary>The component of another player's hero, who fights at the player's side.</summary>
    public static V_OtherPlayer? curOtherPlayerJs;

    /// <inheritdoc cref="curOtherPlayerJs"/>
    public static ref V_OtherPlayer? OtherPlayerActor => ref curOtherPlayerJs;

    /// <summary>The car that the player drives.</summary>
    public static playerDriveCar? curDrive;

    /// <inheritdoc cref="curDrive"/>
    public static ref playerDriveCar? DrivenCar => ref curDrive;
}
