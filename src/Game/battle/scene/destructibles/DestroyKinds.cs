using static EmberWilds.Destroy_All_Pb;

namespace EmberWilds;

/// <summary>The traits of things that can be broken, by their kind.</summary>
public static class DestroyKinds
{
    extension(Destroy_All_Pb kind)
    {
        public bool IsSalvagePile => kind is boomCar;

        /// <summary>Whether the thing is a jar on the floor, which breaks only when the hero steps on it.</summary>
        public bool BreaksUnderfoot => kind is cup;

        public bool IsVehicle => kind is car or foodCar or train or boomCar;

        public bool IsOfMetal => kind.IsVehicle || kind is oil or sell_ticket or other;

        public bool IsContainer => kind is woodBox or oil or rubbish or cup;

        /// <summary>The preset of the camera's shake when the thing breaks, and its number of jolts.</summary>
        public (int Preset, int Count) DeathShake =>
            kind switch
            {
                car or foodCar => (ShakeKind.Bomb, 5),
                train => (ShakeKind.Crash, 5),
                _ => (ShakeKind.Blast, 2),
            };

        public string DropKeyIn(GDECurAreaSetRootData area) =>
            kind switch
            {
                car or foodCar or train => area.drop_destroy_car_key,
                boomCar => area.drop_destroy_boomCar_key,
                cup => area.drop_destroy_cup_key,
                other => "",
                _ => area.drop_destroy_box_key,
            };
    }
}
