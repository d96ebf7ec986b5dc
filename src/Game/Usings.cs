global using System.Numerics;
global using Engine;
global using EventSounds = EmberWilds.AudioUitl;
global using Hub = EmberWilds.Map_99X_Load;
global using OpenWindows = EmberWilds.V_Close_Win_Manager;
global using Registry = EmberWilds.MyGameGolbal;
global using TaskStatus = Engine.TaskStatus;
