using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using NVorbis;
using SDL;
using static SDL.SDL3;

namespace Lumora.Desktop;

/// <summary>
/// Plays the sound sources. Short clips are kept and sound at once; long ones are read by a worker while they play. Clips
/// that loop begin again with the very next sample. What breaks off fades out, music while the new song comes in.
/// Without a sound device everything runs the same, only unheard.
/// </summary>
sealed unsafe class Speaker : IDisposable
{
    /// <summary>A file larger than this is read while it plays.</summary>
    const int LongFile = 250_000,
        ClickFile = 20_000;
    const float Ahead = 1;

    /// <summary>So many seconds a song takes to go, and the next one to come.</summary>
    const float Fade = .6f;

    /// <summary>So many an effect that breaks off: it neither clicks nor is in the way of the next one.</summary>
    const float Release = .05f;

    /// <summary>What the sound device takes at a time. With less, a busy computer breaks the sound off.</summary>
    const string SamplesAtATime = "2048";

    /// <summary>The first one speaks to the second one's server as well, and only it tells when the server ends.</summary>
    const string LinuxDrivers = "pulseaudio,pipewire,alsa,jack";

    /// <summary>One of the sources with its place in the mixer.</summary>
    sealed class Voice(Sound source, nint stream, nint leaving)
    {
        public readonly Sound Source = source;
        public readonly SDL_AudioStream* Stream = (SDL_AudioStream*)stream;

        /// <summary>Plays the end of what has been broken off.</summary>
        public readonly SDL_AudioStream* Leaving = (SDL_AudioStream*)leaving;
        public int Version = -1;
        public float Gain = 1,
            Pitch = 1;

        /// <summary>What plays now; replaced under the lock of the voice.</summary>
        public volatile Track? Track;
    }

    /// <summary>One playing of a clip.</summary>
    sealed class Track(string path, bool loops) : IDisposable
    {
        public readonly string Path = path;
        public readonly bool Loops = loops;

        /// <summary>Another song is still fading out. Short clips, like a fanfare, are loud at once all the same.</summary>
        public bool FadesIn;
        public Clip? Clip;

        /// <summary>Its last samples have been read, but may not be in the mixer yet.</summary>
        public bool IsRead;

        /// <summary>The mixer has all of it: when its stream runs dry, the clip is over.</summary>
        public volatile bool Complete;
        VorbisReader? _reader;
        readonly float[] _buffer = new float[16384];
        long _left,
            _risen;

        /// <summary>The next samples, or none when the clip is over.</summary>
        public ReadOnlySpan<float> Next()
        {
            if (Clip!.Whole is { } whole)
            {
                IsRead = !Loops;
                return whole;
            }
            if (_left == 0)
            {
                _reader?.Dispose();
                _reader = new(Clip.File);
                _left = _reader.TotalSamples * _reader.Channels;
            }
            var count = _reader!.ReadSamples(_buffer, 0, (int)Math.Min(_left, _buffer.Length));
            _left = count == 0 ? 0 : _left - count;
            IsRead = _left == 0 && !Loops;
            var samples = _buffer.AsSpan(0, count);
            if (FadesIn)
                Raise(samples, Fade * Clip.Rate * Clip.Channels);
            return samples;
        }

        void Raise(Span<float> samples, float length)
        {
            for (var i = 0; i < samples.Length && _risen < length; i++)
                samples[i] *= _risen++ / length;
            FadesIn = _risen < length;
        }

        public void Dispose() => _reader?.Dispose();
    }

    sealed record Clip(string File, int Rate, int Channels, float[]? Whole);

    readonly List<Voice> _voices = [];
    readonly Dictionary<string, Clip> _clips = new(StringComparer.OrdinalIgnoreCase);
    readonly AutoResetEvent _wake = new(false);
    readonly Thread _worker;
    readonly SDL_AudioDeviceID _device;

    readonly bool _isPretended;
    volatile bool _closed;

    /// <summary>
    /// There was no sound device, or Linux's sound server has ended: only a new speaker may be heard. Elsewhere a device
    /// that comes back is heard by itself.
    /// </summary>
    public bool IsUnheard
    {
        get
        {
            using var devices = SDL_GetAudioPlaybackDevices();
            return _isPretended || OperatingSystem.IsLinux() && devices is not { Count: > 0 };
        }
    }

    public Speaker()
    {
        SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, SamplesAtATime);
        if (
            OperatingSystem.IsLinux()
            && NativeLibrary.TryLoad("libasound.so.2", out var alsa)
            && NativeLibrary.TryGetExport(alsa, "snd_lib_error_set_handler", out var tell)
        )
            ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<void>, int>)tell)(&Hush); // else it tells its troubles on the terminal
        if (OperatingSystem.IsLinux())
            SDL_SetHintWithPriority(SDL_HINT_AUDIO_DRIVER, LinuxDrivers, SDL_HintPriority.SDL_HINT_DEFAULT);
        var device = Open();
        if (device == 0) // nobody listens, but clips still come to their end
        {
            Log.Write("Speaker", "no sound: " + SDL_GetError());
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
            SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "dummy");
            device = Open();
            SDL_ResetHint(SDL_HINT_AUDIO_DRIVER);
            _isPretended = true;
        }
        _device = device;
        foreach (var source in Sound.All)
            _voices.Add(new(source, (nint)Stream(), (nint)Stream()));
        _worker = new(Work) { IsBackground = true, Name = "Sound" };
        _worker.Start();
    }

    static SDL_AudioDeviceID Open() =>
        SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO)
            ? SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, null)
            : 0;

    /// <summary>A new one that the device listens to.</summary>
    SDL_AudioStream* Stream()
    {
        var spec = new SDL_AudioSpec
        {
            format = SDL_AUDIO_F32,
            channels = 2,
            freq = 44100,
        };
        var stream = SDL_CreateAudioStream(&spec, &spec);
        SDL_BindAudioStream(_device, stream);
        return stream;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Hush() { }

    public void Pause(bool on)
    {
        if (on)
            SDL_PauseAudioDevice(_device);
        else
            SDL_ResumeAudioDevice(_device);
    }

    /// <summary>Once a frame: follows what the game did with its sources.</summary>
    public void Update()
    {
        foreach (var voice in _voices)
        {
            var source = voice.Source;
            var isNew = source.Version != voice.Version;
            var fades = isNew && End(voice);
            var gain = source.Mute ? 0 : Math.Max(0, source.Volume);
            var pitch = Math.Clamp(source.Pitch, .01f, 100);
            if (gain != voice.Gain)
                SDL_SetAudioStreamGain(voice.Stream, voice.Gain = gain);
            if (pitch != voice.Pitch)
                SDL_SetAudioStreamFrequencyRatio(voice.Stream, voice.Pitch = pitch);
            if (isNew)
            {
                voice.Version = source.Version;
                Begin(voice, source, fades);
            }
            else if (
                source.IsPlaying
                && voice.Track is { Complete: true }
                && SDL_GetAudioStreamAvailable(voice.Stream) == 0
            )
                source.Ended(voice.Version);
        }
    }

    /// <summary>What plays fades out, unless nothing of it has been heard yet. True: a song is fading.</summary>
    static bool End(Voice voice)
    {
        lock (voice)
        {
            var length = voice.Track?.Clip?.Whole?.Length * sizeof(float);
            if (SDL_GetAudioStreamQueued(voice.Stream) == length)
                SDL_ClearAudioStream(voice.Stream);
            voice.Track = null;
            var isSong = voice.Source == Sound.Music;
            return FadeOut(voice.Stream, voice.Leaving, isSong ? Fade : Release) && isSong;
        }
    }

    /// <summary>
    /// Takes out of a stream what would be heard next, and lets another one play that, ever softer. What still fades
    /// there from before goes on under it.
    /// </summary>
    static bool FadeOut(SDL_AudioStream* clip, SDL_AudioStream* leaving, float seconds)
    {
        SDL_AudioSpec heard;
        SDL_GetAudioStreamFormat(clip, null, &heard);
        var end = new float[(int)(seconds * heard.freq) * heard.channels];
        var earlierEnd = new float[end.Length];

        SDL_SetAudioStreamFormat(leaving, &heard, null);
        SDL_LockAudioStream(leaving);
        var plays = Take(clip, end);
        plays |= Take(leaving, earlierEnd);
        for (var i = 0; i < end.Length; i++)
            end[i] = end[i] * (1 - (float)i / end.Length) + earlierEnd[i];
        if (plays)
        {
            fixed (float* data = end)
                SDL_PutAudioStreamData(leaving, (nint)data, end.Length * sizeof(float));
            SDL_FlushAudioStream(leaving);
        }
        SDL_UnlockAudioStream(leaving);
        return plays;
    }

    /// <summary>The next samples as the device would get them; the stream is empty then. False: it was before.</summary>
    static bool Take(SDL_AudioStream* stream, float[] samples)
    {
        SDL_LockAudioStream(stream);
        int count;
        fixed (float* data = samples)
            count = SDL_GetAudioStreamData(stream, (nint)data, samples.Length * sizeof(float));
        SDL_ClearAudioStream(stream);
        SDL_UnlockAudioStream(stream);
        return count > 0;
    }

    void Begin(Voice voice, Sound source, bool fadesIn)
    {
        var track = source is { IsPlaying: true, Clip: { } path }
            ? new Track(path, source.Loops) { FadesIn = fadesIn }
            : null;
        lock (voice)
        {
            voice.Track = track;
            if (track == null)
                return;
            lock (_clips)
                track.Clip = _clips.GetValueOrDefault(track.Path);
            if (track.Clip?.Whole != null)
            {
                Prepare(voice, track.Clip);
                Put(voice, track, track.Next());
            }
        }
        if (!track.Complete)
            _wake.Set();
    }

    static void Prepare(Voice voice, Clip clip)
    {
        var spec = new SDL_AudioSpec
        {
            format = SDL_AUDIO_F32,
            channels = clip.Channels,
            freq = clip.Rate,
        };
        SDL_SetAudioStreamFormat(voice.Stream, &spec, null);
    }

    static void Put(Voice voice, Track track, ReadOnlySpan<float> samples)
    {
        fixed (float* data = samples)
            SDL_PutAudioStreamData(voice.Stream, (nint)data, samples.Length * sizeof(float));
        if (!track.IsRead)
            return;

        SDL_FlushAudioStream(voice.Stream);
        track.Complete = true;
    }

    // ---------------------------------------------------------------- the worker

    void Work()
    {
        foreach (var path in Resources.Paths(".ogg"))
            if (!_closed && new FileInfo(Resources.Find(path, ".ogg")!) is { Exists: true, Length: < ClickFile })
                Load(path);
        var known = new Dictionary<Voice, Track>();
        while (!_closed)
        {
            var busy = false;
            foreach (var voice in _voices)
            {
                var track = voice.Track;
                if (known.GetValueOrDefault(voice) is { } old && old != track)
                {
                    old.Dispose();
                    known.Remove(voice);
                }
                if (track is not { Complete: false })
                    continue;
                try
                {
                    known[voice] = track;
                    busy |= Feed(voice, track);
                }
                catch (Exception e)
                {
                    track.Complete = true;
                    Log.Error("Speaker", $"{track.Path}: {e.Message}");
                }
            }
            if (busy)
                _wake.WaitOne(250);
            else
                _wake.WaitOne();
        }
        foreach (var track in known.Values)
            track.Dispose();
    }

    /// <summary>Keeps one second waiting in the mixer, whatever the pitch. False: nothing more will come.</summary>
    bool Feed(Voice voice, Track track)
    {
        if (track.Clip == null)
        {
            track.Clip = Load(track.Path);
            if (track.Clip == null)
            {
                track.Complete = true;
                return false;
            }
            lock (voice)
            {
                if (voice.Track != track)
                    return false;
                Prepare(voice, track.Clip);
            }
        }
        var enough = track.Clip.Rate * track.Clip.Channels * sizeof(float) * Ahead * Math.Max(1, voice.Pitch);
        while (!track.Complete)
        {
            lock (voice)
            {
                if (voice.Track != track || SDL_GetAudioStreamQueued(voice.Stream) >= enough)
                    break;
            }
            var samples = track.Next();
            lock (voice)
            {
                if (voice.Track == track)
                    Put(voice, track, samples);
            }
        }
        return !track.Complete;
    }

    Clip? Load(string path)
    {
        lock (_clips)
            if (_clips.TryGetValue(path, out var known))
                return known;
        if (Resources.Find(path, ".ogg") is not { } file)
        {
            Log.Once("Speaker", "no sound " + path);
            return null;
        }
        try
        {
            var clip = Read(file);
            lock (_clips)
                _clips[path] = clip;
            return clip;
        }
        catch (Exception e)
        {
            Log.Error("Speaker", $"{path}: {e.Message}");
            return null;
        } // a broken clip is not heard
    }

    static Clip Read(string file)
    {
        using var reader = new VorbisReader(file);
        if (new FileInfo(file).Length >= LongFile)
            return new(file, reader.SampleRate, reader.Channels, null);
        var whole = new float[reader.TotalSamples * reader.Channels];
        for (var at = 0; at < whole.Length; )
        {
            var count = reader.ReadSamples(whole, at, whole.Length - at);
            if (count == 0)
                break;
            at += count;
        }
        return new(file, reader.SampleRate, reader.Channels, whole);
    }

    public void Dispose()
    {
        _closed = true;
        _wake.Set();
        foreach (var voice in _voices)
        {
            lock (voice)
                voice.Track = null; // a worker that still waits for the disk fills its stream no more
            SDL_DestroyAudioStream(voice.Stream);
            SDL_DestroyAudioStream(voice.Leaving);
        }
        SDL_CloseAudioDevice(_device);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }
}
