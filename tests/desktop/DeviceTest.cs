using System.Net;
using System.Net.Sockets;
using Lumora.Desktop;
using SDL;
using static SDL.SDL3;

namespace Lumora.Tests;

public class DeviceTest : GameTest
{
    /// <summary>An answer of a time server: so many bytes, its mode, and a time stamp.</summary>
    static byte[] Answer(int length, int mode, uint seconds, uint fraction = 0)
    {
        var a = new byte[length];
        a[0] = (byte)(0x18 | mode);
        for (var i = 0; i < 4; i++)
        {
            if (40 + i < length)
                a[40 + i] = (byte)(seconds >> (24 - 8 * i));
            if (44 + i < length)
                a[44 + i] = (byte)(fraction >> (24 - 8 * i));
        }
        return a;
    }

    [Theory]
    [InlineData(48, 4, 3976214400u, 0x80000000u, "2026-01-01T00:00:00.5000000Z")]
    [InlineData(48, 4, 86400u, 0u, "2036-02-08T06:28:16.0000000Z")] // the count began anew
    [InlineData(47, 4, 3976214400u, 0u, null), InlineData(49, 4, 3976214400u, 0u, null), InlineData(0, 4, 0u, 0u, null)]
    [InlineData(48, 3, 3976214400u, 0u, null), InlineData(48, 4, 0u, 0u, null)]
    public void Only_a_whole_answer_of_a_server_tells_the_time(
        int length,
        int mode,
        uint seconds,
        uint fraction,
        string? time
    ) =>
        Assert.Equal(
            time,
            DesktopDevice.ReadTime(length == 0 ? [] : Answer(length, mode, seconds, fraction))?.ToString("O")
        );

    [Fact]
    public async Task A_server_is_asked_with_one_datagram()
    {
        using var server = new UdpClient(new IPEndPoint(IPAddress.Loopback, 0));
        var time = DesktopDevice.TimeOf("127.0.0.1", ((IPEndPoint)server.Client.LocalEndPoint!).Port);
        var question = await server.ReceiveAsync();
        Assert.Equal([0x1B, .. new byte[47]], question.Buffer);
        await server.SendAsync(Answer(48, 4, 3976214400), question.RemoteEndPoint);
        Assert.Equal(new DateTime(2026, 1, 1, 0, 0, 0, DateTimeKind.Utc).ToLocalTime(), await time);
    }
}

public class SpeakerTest : GameTest
{
    /// <summary>What a sound device of 44,100 stereo samples a second would have played from the first sound on, its left side.</summary>
    short[] Heard(Action<Speaker, FileInfo> play)
    {
        var file = new FileInfo(Device.Files.Place("heard.raw"));
        SDL_SetLogPriorities(SDL_LogPriority.SDL_LOG_PRIORITY_CRITICAL);
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "disk");
        SDL_SetHint(SDL_HINT_AUDIO_DISK_OUTPUT_FILE, file.FullName);
        using (var speaker = new Speaker())
            play(speaker, file);
        SDL_ResetHint(SDL_HINT_AUDIO_DRIVER);
        SDL_Quit();
        var bytes = File.ReadAllBytes(file.FullName);
        var left = new short[bytes.Length / 4];
        for (var i = 0; i < left.Length; i++)
            left[i] = BitConverter.ToInt16(bytes, i * 4);
        return [.. left.SkipWhile(s => s == 0)];
    }

    static void Until(Func<bool> enough, Speaker speaker)
    {
        for (var clock = System.Diagnostics.Stopwatch.StartNew(); !enough(); Thread.Sleep(5))
        {
            speaker.Update();
            Assert.True(clock.Elapsed.TotalSeconds < 30, "nothing is heard");
        }
    }

    /// <summary>
    /// What has been begun is heard for so many seconds, however late a busy computer begins with it: the sources are
    /// served in their order, and a clip that is not there is over as soon as its turn comes.
    /// </summary>
    static void Hear(double seconds, Speaker speaker, FileInfo file)
    {
        Sound.Buttons.Clip = "BGM/none";
        Sound.Buttons.Play();
        Until(() => !Sound.Buttons.IsPlaying, speaker);

        file.Refresh();
        var enough = file.Length + seconds * 44100 * 4;
        Until(
            () =>
            {
                file.Refresh();
                return file.Length > enough;
            },
            speaker
        );
    }

    [Fact]
    public void A_loop_goes_on_with_its_very_next_sample()
    {
        const int length = 105840,
            more = 5000; // samples of the clip, and how far the second round is compared
        Sound.Effect.Clip = "BGM/effect/Increase_bell_2";
        Sound.Effect.Loops = true;
        Sound.Effect.Play();
        var heard = Heard((speaker, file) => Hear(3, speaker, file));
        Sound.Effect.Loops = false;
        Assert.True(Sound.Effect.IsPlaying);
        Assert.Equal(heard[..more], heard[length..(length + more)]);
    }

    /// <summary>The loudest sample within a tenth of a second.</summary>
    static int Loudest(short[] heard, double from) =>
        heard[(int)(from * 44100)..(int)((from + .1) * 44100)].Max(s => Math.Abs((int)s));

    [Fact]
    public void A_song_goes_softly_and_the_next_one_comes_softly()
    {
        static void Play(string song, double seconds, Speaker speaker, FileInfo file)
        {
            Sound.Music.Clip = "BGM/song/" + song;
            Sound.Music.Play();
            Hear(seconds, speaker, file);
        }
        var goes = Heard(
            (speaker, file) =>
            {
                Play("Main_song", 2, speaker, file);
                Sound.Music.Mute = true; // so that only the first song is heard
                Play("shop_song", 2, speaker, file);
            }
        );
        var end = Array.FindLastIndex(goes, s => Math.Abs(s) > 40) / 44100.0;
        Assert.InRange(end, 2, goes.Length / 44100.0 - 1);
        Assert.True(Loudest(goes, end - .1) * 4 < goes.Max(s => Math.Abs((int)s)));

        var comes = Heard(
            (speaker, file) =>
            {
                Play("Main_song", 1, speaker, file);
                Sound.Music.Mute = false;
                Play("shop_song", 2, speaker, file);
            }
        );
        Assert.True(Loudest(comes, 0) * 4 < Loudest(comes, .6));
    }

    [Fact]
    public void An_effect_that_breaks_off_does_not_click()
    {
        Sound.Effect.Clip = "BGM/effect/Increase_bell_1";
        Sound.Effect.Play();
        var heard = Heard(
            (speaker, file) =>
            {
                Hear(1, speaker, file);
                Sound.Effect.Clip = null;
                Hear(.5, speaker, file);
            }
        );
        var end = Array.FindLastIndex(heard, s => Math.Abs(s) > 40);
        Assert.InRange(end / 44100.0, .9, 2);
        Assert.True(heard[(end - 44)..end].Max(s => Math.Abs((int)s)) < 1000);
    }

    [Fact]
    public void Clips_tell_their_end_and_obey_pitch_and_mute()
    {
        Sound.Extra.Clip = "BGM/effect/coin";
        Sound.Extra.Pitch = 2;
        Sound.Extra.Play();
        Sound.Music.Clip = "BGM/song/Main_song";
        Sound.Music.Mute = true;
        Sound.Music.Play();
        Sound.Extra2.Clip = "BGM/none";
        Sound.Extra2.Play();
        var heard = Heard(
            (speaker, _) =>
            {
                Until(() => !Sound.Extra.IsPlaying && !Sound.Extra2.IsPlaying, speaker);
                Assert.True(Sound.Music.IsPlaying);
            }
        );
        var last = Array.FindLastIndex(heard, s => Math.Abs(s) > 40);
        Assert.InRange(last / 44100.0, .15, .3); // .55 seconds at double speed, and nothing of the muted song
    }
}
