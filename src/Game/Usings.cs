global using System.Numerics;
global using Engine;
global using EventSounds = EmberWilds.AudioUitl;
global using Registry = EmberWilds.MyGameGolbal;
global using TaskStatus = Engine.TaskStatus;
